export { type CardRequest, pageBuilderApi, useGetPageInfiniteQuery } from "./pageBuilderApi";
