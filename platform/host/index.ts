export { host } from "./host";
export { SignInWindow } from "./SignInWindow";
export { allowHostStandIn } from "./standInSite";
export type {
  AuthenticationResult,
  AuthenticationStatus,
  HostGeneral,
  HostLiveActivity,
  HostLogin,
  HostTrial,
  LiveActivityTokens,
  LoginCredentials,
  NativeHost,
  NativeId,
  SignInBridge,
} from "./types";
