/*
 * Turns a key or screen name into the address and friendly name under which a gateway or Wi-Fi
 * page is reported, and sends page loads, impression clicks and link clicks to `AnalyticsManager`.
 * Both lookups go through `pageOf`, which tries the fixed table first and otherwise builds the
 * pair from the words of the key. Nothing here changes after loading: the table is filled once,
 * partly from the page map, so those entries follow the addresses and names kept there.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  type Impression,
  LineOfBusiness,
  type OptionalData,
  PageFunctionCategoryName,
  type PageLoad,
} from "@quarvel/core/analytics";
import {
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
} from "@quarvel/frame/navigation/screen-names";
import { getFriendlyName, getPageUrl, Pages } from "./pageMap";

/** Pages that are no screens of their own. */
const KEYS = {
  INTERNET_PAGE: "internetPage",
  RG_USAGE_DETAILS: "gatewayUsage",
  DEVICE_USAGE_DETAILS: "connectedDeviceUsage",
  PAUSE_MODAL: "connectedDevicePauseModal",
  PRIORITY_LIMIT: "priorityLimit",
  BROAD_ENTRY_DAAS: "troubleshoot",
  STOP_SPEED_TEST: "stopSpeedTest",
  SPEED_TEST_ERROR: "speedTestError",
} as const;

const PAGE_FUNCTION = PageFunctionCategoryName.SUPPORT;
const LINE_OF_BUSINESS = LineOfBusiness.HOME_SOLUTIONS;
const FLOW_CODE = FlowCodeValues.CASPERY;

/**
 * Both the address of the internet page itself and the stem of each address that `pageOf` builds.
 */
const ROOT = "/myquarvelapp/virtual/rnsupportinternet";
/**
 * Shared by two keys in the table below, so the internet page and the choice among several
 * accounts are reported as one page.
 */
const INTERNET = { url: ROOT, name: "myQuarvel Native Support Internet Pg" };
const ANALYTICS_CONNECTED_DEVICE_USAGE = "Connected Device Data usage page";
const ofPageMap = (id: string) => ({ url: getPageUrl(id), name: getFriendlyName(id) });

/**
 * A key needs an entry here when its built name or address would differ from the wanted one. The
 * wireless page spells out its name because the page map holds only an address for
 * `Pages.DEVICE_DETAIL`.
 */
const NAMED_PAGES: Partial<Record<string, { url: string; name: string }>> = {
  [KEYS.INTERNET_PAGE]: INTERNET,
  [KEYS.DEVICE_USAGE_DETAILS]: {
    url: `${ROOT}/connecteddeviceusage`,
    name: ANALYTICS_CONNECTED_DEVICE_USAGE,
  },
  [SupportStackScreenName.INTERNET_MULTI_BAN]: INTERNET,
  [InternetStackScreenName.MY_DEVICES]: ofPageMap(Pages.MY_DEVICES),
  [InternetStackScreenName.DEVICE_DETAILS]: ofPageMap(Pages.DEVICE_DETAILS),
  [WirelessDevicePlanDetailsScreens.WIRELESS_DEVICE_DETAILS_PAGE]: {
    url: getPageUrl(Pages.DEVICE_DETAIL),
    name: "myQuarvel Native Wireless Device Details Pg",
  },
};

/** Any other page is named after its key: "internetManageWifi" is "…/managewifi" and "… Manage Wifi Pg". */
function pageOf(key: string) {
  const named = NAMED_PAGES[key];
  if (named) return named;
  // The prefix goes only before a capital, because the name below already says "Internet". The
  // split is at underscores and between a small letter and a capital: "speedTestError" gives
  // "Speed", "Test", "Error", hence "…/speedtesterror" and "… Speed Test Error Pg".
  const words = key
    .replace(/^internet(?=[A-Z])/, "")
    .split(/_|(?<=[a-z])(?=[A-Z])/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
  return {
    url: `${ROOT}/${words.join("").toLowerCase()}`,
    name: `myQuarvel Native Support Internet ${words.join(" ")} Pg`,
  };
}

export const getDomivoPageUrl = (key: string = KEYS.INTERNET_PAGE) => pageOf(key).url;
export const getDomivoFriendlyName = (key: string = KEYS.INTERNET_PAGE) => pageOf(key).name;

/** Reports the screens of the gateway and its Wi-Fi, by a screen's name or one of the keys here. */
export const domivoAnalytics = {
  ...KEYS,
  PAGE_FUNCTION,
  LINE_OF_BUSINESS,
  FLOW_CODE,
  getDomivoPageUrl,
  getDomivoFriendlyName,

  /** Without `sendOnlyIfNew` the page is reported again, though it was the last one. */
  sendPageLoadAnalytics(
    key: string,
    optionalData?: OptionalData,
    overrides?: PageLoad,
    sendOnlyIfNew = true,
  ) {
    // `overrides` comes last, so a caller can replace any field above it, `optionalData` included.
    const page = {
      friendlyPageName: getDomivoFriendlyName(key),
      locationUrl: getDomivoPageUrl(key),
      pageFunction: PAGE_FUNCTION,
      lineOfBusiness: LINE_OF_BUSINESS,
      flowCode: FLOW_CODE,
      optionalData,
      ...overrides,
    };
    AnalyticsManager.sendRNPageLoad(page, sendOnlyIfNew);
  },

  sendImpressionLinkClickAnalytics(
    linkName: string,
    key: string,
    linkPosition: string,
    impression: Impression,
  ) {
    // Here the order is the reverse of the page load's: the destination, name and position given
    // as arguments win over the same fields in `impression`.
    AnalyticsManager.sendRNImpressionClick({
      ...impression,
      linkDestinationUrl: getDomivoPageUrl(key),
      linkName,
      linkPosition,
    });
  },

  sendLinkClickAnalytics(linkName: string | undefined, friendlyPageName: string, linkPosition: string) {
    AnalyticsManager.sendRNLinkClick({ linkName, linkDestinationUrl: friendlyPageName, linkPosition });
  },
};
