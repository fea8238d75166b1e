export type { LoginCredentials } from "./credentials";
export { EMPTY_CREDENTIALS } from "./credentials";
export { LoginState, type LoginStep, LogOutReason } from "./loginState";
export { type SessionResult, SessionState, SUCCESS_STATUS_CODE } from "./sessionResult";
export {
  type AccountSubscriber,
  type UserAccount,
  UserAccountStatus,
  type UserAccountsInfo,
  UserAccountType,
  type UserProfileAccounts,
  UserType,
} from "./userAccounts";
