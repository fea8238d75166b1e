import { featureFlagsManager } from "@quarvel/core/flags";

let isNewer: boolean | undefined;

/** Which generation of the trial is shown. Read once: pages of both would not lead to each other. */
export function isTryQuarvelV2Enabled(): boolean {
  isNewer ??= featureFlagsManager.getFeatureFlag("SVC_TRYQUARVEL_V2_ENABLED");
  return isNewer;
}
