export { safeguardContents } from "./contents";
export { DeviceDetailsContent } from "./DeviceDetailsContent";
export type { LockData } from "./lockData";
export {
  calculateSafeGuardAnimationIn,
  calculateSafeGuardAnimationOut,
  enableLockIcon,
  firstSafeguardStep,
  isSafeguardFlagsEnabled,
  SafeguardIconActionType,
} from "./rules";
export { SafeGuardProvider, SafeGuardProviderContext } from "./SafeGuardProvider";
export { useIsSafeGuardCalled } from "./useIsSafeGuardCalled";
export { WALLockInfo } from "./WALLockInfo";
