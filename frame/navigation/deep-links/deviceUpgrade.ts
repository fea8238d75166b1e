/*
 * Holds the steps for opening a device's upgrade from a link. A device name is read from a shop
 * page's address or from a deep link's `action`, and looked up in the configured devices to get a
 * SKU id. With an id the native upgrade page can be linked; the other builders prepare web
 * addresses. Eligibility is a separate question, answered from the accounts of the connected
 * login.
 */
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { withQuery } from "@quarvel/core/utils/urls";
import { UserAccountStatus, UserAccountType } from "@quarvel/frame/login/types";
import { type LinkDescriptor, LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { withoutQuery } from "@quarvel/frame/web/address";
import { defaultRedirectionType, redirectionTypeNamed } from "@quarvel/frame/web/types";
import { REFERRER_QUERY_PARAMETER_NAME } from "./deepLinkAnalytics";
import { type ParsedLink, parseLink, textOf } from "./parseLink";
import { launchReferrer } from "./referrer";

/** A device's name in links → its SKU id. */
type UpgradableDevices = Record<string, string>;

/**
 * Read anew at each call; a missing configuration gives an empty map, in which no device is
 * supported.
 */
export const getUpgradableDevices = () =>
  mobileConfigManager.getConfigValue<UpgradableDevices>("upgradableDevices") ?? {};

/** ".../some-phone.html" → "some-phone". */
export function extractDeviceNameFromSeoLinkURL(url: string): string {
  // Cuts the query first, so dots and slashes in it don't count. Only the last extension goes:
  // ".../some-phone.v2.html" gives "some-phone.v2". An address that ends in a slash gives no
  // match.
  const name = /\/([^/]+)\.[^./]*$/.exec(withoutQuery(url))?.[1];
  if (!name) logger.error(`failed extracting SEO device name from URL ${withoutQuery(url)}`);
  else logger.info(`extracted '${name}' device name from URL`);
  return name ?? "";
}

export function extractDeviceNameFromDeepLinkURL(_url: string, { query }: ParsedLink): string {
  const name = textOf(query.action) ?? "";
  logger.info(`extracted '${name}' device name from deep link URL`);
  return name;
}

/**
 * The name comes from a link, so just the map's own keys count: plain indexing would also find
 * inherited ones such as "toString".
 */
export const isSupportedUpgradableDevice = (name: string, devices: UpgradableDevices) =>
  Object.hasOwn(devices, name);

export function getUpgradableDeviceSkuid(name: string, devices: UpgradableDevices): string | undefined {
  const skuId = isSupportedUpgradableDevice(name, devices) ? devices[name] : undefined;
  logger.info(
    skuId
      ? `device ${name} is supported for upgrade (SKUID = ${skuId})`
      : `device ${name} is not supported for upgrade`,
  );
  return skuId;
}

/**
 * One account must be both active and wireless: a suspended wireless account beside an active
 * wireline one doesn't qualify. Without a connected login or accounts the list is empty and the
 * answer is false.
 */
export function isUserEligibleForDeviceUpgrade(): boolean {
  const { accounts = [] } = urlNavigationHandler.connectedLogin?.getAccountInfo() ?? {};
  const isEligible = accounts.some(
    ({ status, type }) => status === UserAccountStatus.ACTIVE && type === UserAccountType.WIRELESS,
  );
  if (!isEligible) {
    logger.info("user doesn't have an active wireless account - not eligible for device upgrade");
  }
  return isEligible;
}

/**
 * The SKU id is the one page parameter; the link's other parameters remain just in `originalUrl`.
 */
export function buildUpgradeDeviceNativeLink(originalUrl: string, skuId: string): LinkDescriptor {
  logger.info(`building native link for upgrade device with SKUID = ${skuId}`);
  return {
    type: LinkType.NATIVE,
    url: NativeUrl.UPGRADE_DEVICE,
    pageParams: { skuId },
    isDeepLink: true,
    requiresAuth: false,
    originalUrl,
  };
}

/** The shop page's address with the search engine that led to it. */
export async function buildSeoUpgradeDeviceWebviewLink(url: string): Promise<string> {
  // A referrer that can't be read costs the page its mark, not its opening: the address then goes
  // back unchanged.
  try {
    return withQuery(url, `${REFERRER_QUERY_PARAMETER_NAME}=${await launchReferrer()}`);
  } catch {
    logger.error(
      `failed building SEO upgrade device webview link, returning original SEO device URL ${withoutQuery(url)}`,
    );
    return url;
  }
}

/**
 * Needs an address with a "?": `queryParams` is the raw text after the first one, so
 * "deeplink.html?action=a&x=1" gives "action=a&x=1". Without a "?" it would be the whole address.
 */
export function buildDeepLinkUpgradeDeviceWebviewLink(url: string): LinkDescriptor {
  const { query } = parseLink(url);
  // The hand-off type is upper-cased before the lookup, so its letter case in the link doesn't
  // matter; where the lookup finds nothing, the default type is used.
  return {
    type: LinkType.ACTION,
    redirectionType: redirectionTypeNamed(textOf(query.handoffType)?.toUpperCase()) ?? defaultRedirectionType,
    url,
    originalUrl: url,
    action: textOf(query.action),
    pageParams: query,
    queryParams: url.slice(url.indexOf("?") + 1),
    requiresAuth: false,
    isDeepLink: true,
  };
}

/** Marks a product page's hand-off with the offer that a link has named. It may hold anything: it stays one value. */
export const addPPODeeplinkParamUrl = (url: string, ppo?: string) =>
  ppo ? withQuery(url, `ppo=${encodeURIComponent(ppo)}`) : url;
