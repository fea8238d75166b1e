import { settings } from "@quarvel/core/config";
import { NativeUrl } from "@quarvel/core/types";

/**
 * Pages of the site that the app shows itself: path, place in the app, and whether it needs a sign-in. An address's
 * query is lost on the way, so links into a flow name things in the path: a ":name" becomes a parameter.
 */
const pages: [path: string, nativeUrl: string, requiresAuth: boolean][] = [
  ["/acctmgmt/overview", NativeUrl.ACCOUNT_OVERVIEW, true],
  ["/acctmgmt/billandpay/payment", NativeUrl.PAYMENT, true],
  ["/acctmgmt/billandpay/autopay", NativeUrl.AUTOPAY, true],
  ["/acctmgmt/profile", NativeUrl.PROFILE, true],
  ["/acctmgmt/internet", NativeUrl.INTERNET_DASHBOARD_PAGE, true],
  ["/acctmgmt/internet/home/:accountNumber", NativeUrl.INTERNET_DASHBOARD_PAGE, true],
  ["/acctmgmt/notifications", NativeUrl.NOTIFICATION_SETTINGS, true],
  ["/acctmgmt/wireless/locations", NativeUrl.DEVICE_LOCATIONS, true],
  ["/buy/phones", NativeUrl.CATALOG, false],
  ["/buy/phones/:phone", NativeUrl.AGNOSTIC_PDP, false],
  ["/buy/add-a-line", NativeUrl.AAL, false],
  ["/acctmgmt/wireless/lock", NativeUrl.ACCOUNT_LOCK, true],
  ["/buy/upgrade", NativeUrl.UPGRADE_DEVICE, false],
  ["/buy/upgrade/:ctn", NativeUrl.UPGRADE_DEVICE, true],
  ["/buy/upgrade/:ctn/:skuId", NativeUrl.UPGRADE_DEVICE, true],
  ["/buy/byod", NativeUrl.BYOD, false],
  ["/internet/fiber", NativeUrl.FIBER, false],
  ["/internet/fiber/:addressId", NativeUrl.FIBER, false],
  ["/internet/velora", NativeUrl.VELORA, true],
  ["/internet/velora/:addressId", NativeUrl.VELORA, true],
  ["/internet/velora/:addressId/:step", NativeUrl.VELORA, true],
  ["/stores", NativeUrl.FIND_STORE, false],
  ["/support/coverage-map", NativeUrl.NETWORK_MAP, true],
  ["/support/speedtest", NativeUrl.SPEED_TEST, false],
  ["/trial", NativeUrl.TRY_QUARVEL, false],
];

/** What the place in the app is told besides. Phones are sold there for new lines. */
const staticParams: Record<string, Record<string, unknown> | undefined> = {
  [NativeUrl.CATALOG]: { agnosticIntent: "AAL" },
};

/** What is asked before the place opens: it may keep the page on the site. */
const actions: Record<string, { name: string } | undefined> = {
  [NativeUrl.AGNOSTIC_PDP]: { name: "agnosticSpoEnhanced" },
  [NativeUrl.NETWORK_MAP]: { name: "networkMapForCustomers" },
};

const namesThings = (path: string) => path.includes("/:");

const { siteUrl } = settings;

/** Each page has an address in both languages. */
export const uriToNativeRouteMapV2 = Object.fromEntries(
  pages.flatMap(([path, nativeUrl, nativeFlowRequiresAuth]) => {
    const route = {
      nativeUrl,
      nativeFlowRequiresAuth,
      staticParams: staticParams[nativeUrl],
      action: actions[nativeUrl],
    };
    const entry = namesThings(path) ? { prefixMatch: route } : { exactMatch: route, prefixMatch: null };
    return [
      [siteUrl + path, entry],
      [`${siteUrl}/es-us${path}`, entry],
    ];
  }),
);

export const nativeRouterSupportedDomains: Record<string, true> = { [new URL(siteUrl).hostname]: true };

export const nativeUriToLinkDestinationUrlMap = Object.fromEntries(
  pages.filter(([path]) => !namesThings(path)).map(([path, nativeUrl]) => [nativeUrl, siteUrl + path]),
);
