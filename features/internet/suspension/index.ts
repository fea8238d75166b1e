export { formatDateForServer } from "./dates";
export type {
  AccountBalance,
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionEligibility,
} from "./suspension";
