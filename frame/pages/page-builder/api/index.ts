export { changePage } from "./changePage";
export { type CardRequest, pageBuilderApi, useGetPageInfiniteQuery } from "./pageBuilderApi";
