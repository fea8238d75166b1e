export { host } from "./host";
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
