export { changePage } from "./changePage";
export { pageBuilderApi, useGetPageInfiniteQuery } from "./pageBuilderApi";
