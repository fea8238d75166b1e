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

/**
 * Whether two of the session's cookies came of one sign-in, as the site may write the cookie anew on each of its pages.
 * Undefined where one of them doesn't tell.
 */
export function isSameSignIn(cookie: string, other: string): boolean | undefined {
  const [signIn, otherSignIn] = [cookie, other].map(signInOf);
  return signIn && otherSignIn ? signIn === otherSignIn : undefined;
}

function signInOf(cookie: string): string | undefined {
  try {
    // It begins with its claims, without a header before them.
    return decodeJwtPayload<SessionClaims>(`.${cookie}`).sid;
  } catch {
    return undefined;
  }
}
