import { AppConfig, appConfig, DeviceConfig } from "@quarvel/core/config";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { cookieService } from "@quarvel/core/network";
import { plainAddress } from "@quarvel/core/utils/urls";
import type { LoginCredentials } from "@quarvel/frame/login/types";
import { isIos, uniqueId } from "@quarvel/platform/device";
import { permission } from "@quarvel/platform/permissions";

/** Parameters in the order in which they are sent; an absent one is left out, an empty one is not. */
type HandOffParameters = Record<string, string | undefined>;

/** What the web site wants to know of customer and device before it signs them in. */
export async function prepareParams(
  credentials: Partial<LoginCredentials> | undefined,
): Promise<HandOffParameters> {
  const [stack, norvoSession, udid, camera] = await Promise.all([
    cookieService.get("caspery_stack", appConfig.norvoUrl),
    cookieService.get("NORVOSESSIONID", appConfig.norvoUrl),
    uniqueId(),
    permission.check("camera"),
  ]);
  const appVersion = AppConfig.getAppVersion();
  return {
    loginId: credentials?.userId ?? "",
    refId: isIos ? "MFAUTHLOGIN_IPHONE" : "MFAUTHLOGIN_ANDROID",
    srvrId: stack || undefined,
    lgnType: credentials?.accountType ?? "",
    norvoSsn: norvoSession || undefined,
    udid,
    osVrsn: DeviceConfig.getOsVersion(),
    appVer: appVersion,
    wtAppVer: appVersion,
    lang: getCurrentLanguage().toUpperCase(),
    isHdr: "FALSE",
    isFtr: "FALSE",
    did: appConfig.deviceToken,
    isACH: String(camera === "granted"),
    wtPasswordSaved: credentials?.rememberId ? "Y" : "N",
  };
}

export function queryOf(parameters: HandOffParameters): string {
  return Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? "")}`)
    .join("&");
}

/** Anybody can write a link: it must not name a second target or token beside those of the hand-off. */
export function withoutNamesOf(parameters: HandOffParameters, query: string): string {
  const taken = Object.keys(parameters).map((name) => name.toLowerCase());
  const isTaken = (pair: string) =>
    [...new URLSearchParams(pair).keys()].some((name) => taken.includes(name.toLowerCase()));
  return query
    .split("&")
    .filter((pair) => !isTaken(pair))
    .join("&");
}

/**
 * Whoever writes a link could sign its reader in as themselves, and get what is then ordered and typed. A parameter may
 * also hold a page that the site leads on to, with the token in that one's address.
 */
export const withoutToken = (address: string): string =>
  address.replace(/(^|[?&])([^?&#]+)/g, (part, sign, parameter) =>
    /(^|[?&])accesstoken=/i.test(plainAddress(parameter)) ? sign : part,
  );
