import { appConfig } from "@quarvel/core/config";
import { SESSION_COOKIE, type SessionClaims } from "@quarvel/core/config/session";
import { cookieService } from "@quarvel/core/network";
import { decodeJwtPayload } from "@quarvel/core/utils/pure";

/** Carries the session on every request and in the web views. */
export const BRENLOWMGW_COOKIE_NAME = SESSION_COOKIE;

export const gatewayCookie = () => cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl);

export async function hasGatewayCookie(): Promise<boolean> {
  return Boolean(await gatewayCookie());
}

/** The sign-in that a session's cookie came of: the site may write the cookie anew on each of its pages. */
export function signInOf(cookie: string): string {
  try {
    // It begins with its claims, without a header before them.
    return decodeJwtPayload<SessionClaims>(`.${cookie}`).sid || cookie;
  } catch {
    return cookie;
  }
}
