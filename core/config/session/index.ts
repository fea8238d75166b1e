/** Facts about the site's session that the app and the sandbox share. This room imports nothing. */

/** Its value: claims in base64url, a dot, and a part that only the back end knows. */
export const SESSION_COOKIE = "brenlowmgw";

/** How much a session may do, weakest first: known by the line alone, by a password, by a second proof. */
export const AUTHENTICATION_LEVELS: readonly string[] = ["L1", "L2", "L3"];

export interface SessionClaims {
  /** One of `AUTHENTICATION_LEVELS`. */
  cs?: string;
  "login-type"?: string;
  /** The sign-in that it came of. */
  sid?: string;
}
