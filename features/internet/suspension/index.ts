export { formatDateForServer } from "./dates";
export { noteSuspensionSeen, selectIsSuspensionComing } from "./state";
export type {
  AccountBalance,
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionEligibility,
} from "./suspension";
