/*
 * Registers the two usage cards with loaders that import their code on demand, and with a skeleton
 * as placeholder.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { ServiceCheckupSkeleton } from "@quarvel/features/wireless/placeholders";
import { register } from "@quarvel/frame/register";

export const DataUsageModule = {
  init() {
    register.skeletonCard("USAGE_CARD", () => import("./DataUsage"), ServiceCheckupSkeleton);
    // Read once, when `init` runs: a flag that changes later does not switch the registered card.
    const details = featureFlagsManager.getFeatureFlag("WLS_DATA_USAGE")
      ? () => import("./DataUsageV2")
      : () => import("./DataUsageDeviceDetails");
    register.skeletonCard("USAGE_DEVICE_DETAILS_CARD", details, ServiceCheckupSkeleton);
  },
};
