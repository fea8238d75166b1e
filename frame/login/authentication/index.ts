export {
  AuthenticationHandler,
  type LoginPrompt,
  OrvaneAuthenticationStatus,
  type SavedSignIn,
} from "./AuthenticationHandler";
