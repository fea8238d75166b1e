import { appConfig } from "@quarvel/core/config";
import { SESSION_COOKIE } from "@quarvel/core/config/session";
import { cookieService } from "@quarvel/core/network";

/** Carries the session on every request and in the web views. */
export const BRENLOWMGW_COOKIE_NAME = SESSION_COOKIE;

export async function hasGatewayCookie(): Promise<boolean> {
  return Boolean(await cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl));
}
