export const LoginState = {
  LOGGED_OUT: "LOGGED_OUT",
  LOGGING_IN: "LOGGING_IN",
  LOGGED_IN: "LOGGED_IN",
  /** The app is finding out whether a saved sign-in can be used. */
  CHECK_AUTO_LOGIN: "CHECK_AUTO_LOGIN",
} as const;
export type LoginState = (typeof LoginState)[keyof typeof LoginState];

/** Stands in the monitor's "Clear Session" event. */
export const LogOutReason = {
  SESSION_EXPIRED: "SESSION_EXPIRED",
  LOGOUT_REQUESTED_FROM_WEB: "LOGOUT_REQUESTED_FROM_WEB",
  LOGOUT_MORE_TAB: "LOGOUT_MORE_TAB",
  LOGIN_HANDLER_LOGOUT: "LOGIN_HANDLER_LOGOUT",
  LOGIN_FAILURE: "LOGIN_FAILURE",
  ICONIC_RED_BUTTON: "ICONIC_RED_BUTTON",
} as const;
export type LogOutReason = (typeof LogOutReason)[keyof typeof LogOutReason];

/** Runs after the sessions and before LOGGED_IN; false fails the login. */
export type LoginStep = () => Promise<boolean>;
