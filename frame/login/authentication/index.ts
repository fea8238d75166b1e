export {
  AuthenticationHandler,
  OrvaneAuthenticationStatus,
} from "./AuthenticationHandler";
