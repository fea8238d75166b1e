export { getAgnosticExperimentStatusGroup } from "./agnosticStatusGroup";
export type { FlagName } from "./featureFlagsManager";
export { featureFlagsManager } from "./featureFlagsManager";
export { useFeatureFlagEnabled, useFeatureFlags } from "./hooks";
export type { ExperimentKey, FeatureFlagKey } from "./keys";
export {
  AgnosticStatusGroup,
  defaultFeatureFlags,
  ExpAALAddOnUsersValues,
  ExpAATest,
  ExpAgnosticAbTestPdpValues,
  ExpNotificationPermissionValues,
  experimentsKeys,
  featureFlagsKeys,
} from "./keys";
