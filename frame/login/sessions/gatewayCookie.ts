import { appConfig } from "@quarvel/core/config";
import { SESSION_COOKIE } from "@quarvel/core/config/session";
import { cookieService } from "@quarvel/core/network";

/** Carries the session on every request and in the web views. */
export const BRENLOWMGW_COOKIE_NAME = SESSION_COOKIE;

export const gatewayCookie = () => cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl);

export async function hasGatewayCookie(): Promise<boolean> {
  return Boolean(await gatewayCookie());
}
