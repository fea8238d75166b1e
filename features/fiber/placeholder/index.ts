// A room of its own: the modules of the flow's rooms register these with their cards.
export {
  FiberCardSkeletonLoader,
  FiberCartCardSkeletonLoader,
  FiberCartPageCardSkeletonLoader,
  FiberSkeletonLoader,
  FiberSkeletonLoaderAnimationContainerTestId,
  FiberSkeletonLoaderContainerTestId,
  FiberSkeletonPageLoader,
} from "./fiberLoaders";
