/*
 * Sorts the customer into a product page group from two feature flags and one experiment, the
 * flags taking precedence.
 */
import { featureFlagsManager } from "./featureFlagsManager";
import { AgnosticStatusGroup, ExpAgnosticAbTestPdpValues } from "./keys";

const GROUPS: Record<string, AgnosticStatusGroup> = {
  [ExpAgnosticAbTestPdpValues.AGNOSTIC_PDP]: AgnosticStatusGroup.GROUP_A_AGNOSTIC,
  [ExpAgnosticAbTestPdpValues.CONTROL]: AgnosticStatusGroup.GROUP_C_CONTROL_OLD_PDP,
  [ExpAgnosticAbTestPdpValues.EXISTING_PDP]: AgnosticStatusGroup.GROUP_B_OLD_PDP,
};

/** Which device product page the customer gets, under the name that analytics reports. */
export function getAgnosticExperimentStatusGroup(): AgnosticStatusGroup {
  // Taken off the manager, so both functions have to work without `this`.
  const { getFeatureFlag, getExperiment } = featureFlagsManager;
  if (!getFeatureFlag("SVC_ENABLE_AGNOSTIC")) return AgnosticStatusGroup.GROUP_D_BAU_OLD_PDP;
  if (getFeatureFlag("SVC_DISABLE_AGNOSTIC_EXPERIMENTS")) return AgnosticStatusGroup.GROUP_A_AGNOSTIC;
  // An experiment value that `GROUPS` does not list ends in the same group as a switched-off
  // `SVC_ENABLE_AGNOSTIC`.
  return GROUPS[getExperiment("EXP_AGNOSTIC_PDP") ?? ""] ?? AgnosticStatusGroup.GROUP_D_BAU_OLD_PDP;
}
