export { AccountOverrides } from "./accounts/AccountOverrides";
export { ExperimentsScreen } from "./ExperimentsScreen";
export { FeatureFlagsScreen } from "./FeatureFlagsScreen";
export { RealTimeUpdateScreen } from "./RealTimeUpdateScreen";
export { TryQuarvelDebugScreen } from "./trial/TryQuarvelDebugScreen";
