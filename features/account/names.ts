/**
 * Names the account screen and types it as taking no parameters.
 */
export const ACCOUNT_SCREEN = "AccountLander";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    AccountLander: undefined;
  }
}
