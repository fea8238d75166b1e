export { dismissCard, useDismissedCards } from "./dismissedCards";
export { getPageConfigEntry } from "./getPageConfigEntry";
export {
  useGetCardDataQueryState,
  useGetPageCardDataQuery,
  useGetSkeletonPageQuery,
  useLazyGetPageCardDataQuery,
  useOriginalGetPageCardDataQuery,
} from "./queries";
export { refetchPageCard, refetchSkeletonPageCards } from "./refetch";
export {
  type PageCardData,
  type PageCardDataArgs,
  SkeletonPageApi,
} from "./skeletonPageApi";
export { SkeletonPageModule } from "./skeletonPageModule";
