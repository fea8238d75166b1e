import type { NetworkCall } from "@quarvel/core/environment";
import { logger } from "@quarvel/core/logger";
import { base64Decoder } from "@quarvel/core/utils/pure";

/** The cookie that chooses the back end's stack, and the one that holds the session. */
export const ROUTING_COOKIE = "gtmntvap";
export const SESSION_COOKIE = "brenlowmgw";

const LONGEST_WHOLE = 30;

export const getShortCookie = (value: string): string =>
  value.length > LONGEST_WHOLE ? `${value[0]}...${value.slice(-4)}` : value;

const UNTOLD_CLAIMS = ["sid", "csTk", "iat", "exp", "tatsRes", "tatsId", "conv-id"];

/** When a session ends, and whatever else it says of itself that may be shown. */
export function decodeJwtPayload(token?: string): string {
  if (!token) return "Was empty";
  try {
    const [payload = ""] = token.split(".");
    const claims = JSON.parse(base64Decoder(payload.replaceAll("-", "+").replaceAll("_", "/")));
    const expiry = claims.exp ? new Date(claims.exp * 1000).toLocaleString() : "N/A";
    const told = Object.entries(claims).filter(([name]) => !UNTOLD_CLAIMS.includes(name));
    return `\nExp: ${expiry} \n${JSON.stringify(Object.fromEntries(told))}`;
  } catch (error) {
    // Its message would quote the token.
    logger.error("Error decoding JWT payload:", error instanceof Error ? error.name : "");
    return "Error";
  }
}

/** Of the first name that ends so: the stage site's routing cookie is found too. */
export function getCookieValue(cookies: string, name: string): string | undefined {
  const start = cookies.indexOf(`${name}=`);
  return start < 0 ? undefined : cookies.slice(start + name.length + 1).split(";")[0];
}

const pairsOf = (cookies: string) =>
  cookies
    .split(";")
    .map((pair) => pair.trim())
    .filter(Boolean);

export const getFormattedCookies = (cookies: string): string => pairsOf(cookies).join("\n\n");

/** The same, but nobody reads a whole session from the screen. */
export function getShownCookies(cookies: string): string {
  const shown = pairsOf(cookies).map((pair) => {
    const [name] = pair.split("=", 1);
    return name === SESSION_COOKIE ? `${name}=${getShortCookie(pair.slice(name.length + 1))}` : pair;
  });
  return getFormattedCookies(shown.join(";"));
}

/** All requests and answers in the order of their times. */
export function getNetworkCallsSummary(calls: NetworkCall[]): string {
  return calls
    .flatMap(({ url, requestTime, responseTime }) => [
      { time: requestTime, line: `${requestTime} >>> Request:\n${url}` },
      ...(responseTime ? [{ time: responseTime, line: `${responseTime} <<< Response:\n${url}` }] : []),
    ])
    .sort((a, b) => a.time.localeCompare(b.time))
    .map(({ line }) => line)
    .join("\n\n");
}
