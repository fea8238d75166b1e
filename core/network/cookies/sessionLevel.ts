import { AUTHENTICATION_LEVELS, SESSION_COOKIE, type SessionClaims } from "@quarvel/core/config/session";
import { logger } from "@quarvel/core/logger";
import { base64Decoder } from "@quarvel/core/utils/pure";

export const isSessionCookie = (cookie: string) => cookie.includes(SESSION_COOKIE);

/** How much a session cookie's session may do; "" when the cookie does not tell. */
export function getAuthCookieAuthLevel(cookie: string): string {
  const at = cookie.indexOf("=");
  if (at < 0) return "";
  const claims =
    cookie
      .slice(at + 1)
      .split(";", 1)[0]
      ?.split(".", 1)[0] ?? "";
  try {
    const { cs = "", "login-type": loginType }: SessionClaims = JSON.parse(
      base64Decoder(claims.replaceAll("-", "+").replaceAll("_", "/")),
    );
    // A line that the network vouches for counts as much as a password.
    const isKnownByNetwork = cs === AUTHENTICATION_LEVELS[0] && loginType === "KOBRIX";
    return isKnownByNetwork ? (AUTHENTICATION_LEVELS[1] ?? cs) : cs;
  } catch (error) {
    // The parser's message may quote the cookie.
    logger.error("Error decoding JWT payload:", error instanceof Error ? error.name : "unknown");
    return "";
  }
}

export const isWeakerLevel = (level: string, held: string) =>
  AUTHENTICATION_LEVELS.indexOf(level) < AUTHENTICATION_LEVELS.indexOf(held);
