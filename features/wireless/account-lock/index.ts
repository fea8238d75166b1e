export { lockFailureToast } from "./changeLock";
export type {
  Advantage,
  DevicesData,
  FocusedAdvantagesData,
  ListAdvantagesData,
  SwipeCardData,
  TopSectionData,
} from "./lander/cardData";
export {
  type AccountLock,
  type LockDevice,
  type LockIntro,
  type LockLabels,
  type LockStatusAnswer,
  type LockTerms,
  WalStatus,
} from "./lock";
export { WirelessAccountLockStackScreenName } from "./names";
export { fetchLocks, showLock } from "./state";
export { updateWalStatus } from "./updateWalStatus";
