import { featureFlagsManager } from "@quarvel/core/flags";
import { ShimmerSkeletonPage } from "./ShimmerSkeletonPage";

/** The list has a placeholder of its own for what takes its time. */
export const StoreFinderPlaceholder = () =>
  featureFlagsManager.getFeatureFlag("SVC_ENABLE_FIND_STORE_FS") ? <ShimmerSkeletonPage /> : null;
