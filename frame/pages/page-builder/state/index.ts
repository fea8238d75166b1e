export { useSkeletonPageActions, useSkeletonPageSelectMany } from "./hooks";
export type { PageSlice, PageState } from "./pageSlice";
export {
  SkeletonPageContext,
  SkeletonPageProvider,
  type SkeletonPageProviderProps,
} from "./SkeletonPageProvider";
export { selectPageState, skeletonPageSliceRegistry } from "./skeletonPageSliceRegistry";
