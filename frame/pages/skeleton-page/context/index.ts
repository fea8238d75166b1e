export {
  createSkeletonSelector,
  selectIsInitialized,
  selectSkeletonData,
  useResetSkeletonState,
  useSkeletonActions,
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "./hooks";
export { missingCards } from "./missingCards";
export { SkeletonPageProvider, type SkeletonPageProviderProps } from "./SkeletonPageProvider";
export type { PageState } from "./skeletonStoreContextUtils";
export { usePageSubject } from "./usePageSubject";
