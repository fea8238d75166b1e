import { SEARCH_SUGGESTIONS_PATH, settings } from "@quarvel/core/config";
import {
  nativeRouterSupportedDomains,
  nativeUriToLinkDestinationUrlMap,
  uriToNativeRouteMapV2,
} from "./nativeRoutes";

/** A deep link that leads to a page of the site. */
export interface DeepLinkEntry {
  /** The link's "action", in any letter case. */
  actionType: string;
  /** Below the site. */
  url?: string;
  requiresAuth?: boolean;
}

interface NativeRoute {
  nativeUrl: string;
  nativeFlowRequiresAuth?: boolean;
  staticParams?: Record<string, unknown>;
  action?: { name: string; params?: Record<string, unknown> };
}

interface NativeRouteEntry {
  exactMatch?: NativeRoute | null;
  prefixMatch?: NativeRoute | null;
}

interface LinkClickEvent {
  linkName: string;
  linkPosition: string;
  linkDestinationUrl: string;
  optionalData?: Record<string, unknown>;
}

interface ImpressionEvent {
  slotOrder: number;
  componentOrder: number;
  componentName: string;
  contentSystem: string;
  contentFriendlyName: string;
  optionalData?: Record<string, unknown>;
}

export interface MobileConfiguration {
  /** Below the one this version stops working, below the other it offers an update. */
  appVersions: { required?: string | number; recommended?: string | number };
  /** Milliseconds that a request may take unless its caller says otherwise. */
  defaultTimeout: number;
  /** Milliseconds for the call-blocking settings. */
  togglesTimeout: number;
  defaultPollingIntervalSec: number;
  defaultRebootProcessTimeoutMin: number;
  /** Names this app to the speed-test services. */
  deviceUri: string;
  deepLinkBaseUrl: string;
  fiberPlansUrl: string;
  veloraPlansUrl: string;
  htmlWrapper: string;
  /** The streets of maps in browsers, with "{x}", "{y}" and "{z}". Empty: a drawn ground shows. */
  mapTilesUrl: string;
  mapTilesCredit: string;
  /** By web address without a closing "/". */
  uriToNativeRouteMapV2: Record<string, NativeRouteEntry>;
  nativeRouterSupportedDomains: Record<string, true>;
  /** Addresses that are looked up together with their query. */
  nativeRouterSupportedURLWithQueryParams: Record<string, true>;
  nativeUriToLinkDestinationUrlMap: Record<string, string>;
  searchApi: { baseUrl: string; suggestions: { path: string; headers: Record<string, string> } };
  shopTabIndicatorImpression: ImpressionEvent;
  cartButtonAnalytics: { cartButtonLinkClick: LinkClickEvent; cartButtonImpression: ImpressionEvent };
  deepLinkList: DeepLinkEntry[];
  /** Phones that the app itself sells for an upgrade: by their name in links, their SKU. */
  upgradableDevices: Record<string, string>;
}

const { siteUrl } = settings;

/** What holds until the remote configuration says otherwise. */
export const defaultConfigurations: MobileConfiguration = {
  appVersions: {},
  defaultTimeout: 15_000,
  togglesTimeout: 30_000,
  defaultPollingIntervalSec: 10,
  defaultRebootProcessTimeoutMin: 10,
  deviceUri: "myquarvel/app",
  deepLinkBaseUrl: `${siteUrl}/acctmgmt/deeplink`,
  fiberPlansUrl: `${siteUrl}/internet/fiber`,
  veloraPlansUrl: `${siteUrl}/internet/velora`,
  mapTilesUrl: "",
  mapTilesCredit: "",
  htmlWrapper: `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>
      :root { color-scheme: light dark; font: calc(16px * FONT_SCALE_PLACE_HOLDER) / 1.5 system-ui, sans-serif; }
      body { margin: 0; padding: 24px; overflow-wrap: break-word; }
      h2 { margin: 1.5rem 0 0.5rem; font-size: 1.125rem; line-height: 1.25; }
      h2:first-child { margin-top: 0; }
      p { margin: 0 0 1rem; }
      img { max-width: 100%; height: auto; }
    </style>
  </head>
  <body>BODY_HTML_PLACE_HOLDER</body>
</html>`,
  uriToNativeRouteMapV2,
  nativeRouterSupportedDomains,
  nativeRouterSupportedURLWithQueryParams: {},
  nativeUriToLinkDestinationUrlMap,
  searchApi: {
    baseUrl: siteUrl,
    suggestions: { path: SEARCH_SUGGESTIONS_PATH, headers: { accept: "application/json" } },
  },
  shopTabIndicatorImpression: {
    slotOrder: 1,
    componentOrder: 1,
    componentName: "Shop tab badge",
    contentSystem: "Static",
    contentFriendlyName: "Shop tab indicator",
  },
  cartButtonAnalytics: {
    cartButtonLinkClick: {
      linkName: "Cart",
      linkPosition: "Header",
      linkDestinationUrl: `${siteUrl}/buy/cart`,
    },
    cartButtonImpression: {
      slotOrder: 1,
      componentOrder: 1,
      componentName: "Cart button",
      contentSystem: "Static",
      contentFriendlyName: "Cart button",
    },
  },
  deepLinkList: [
    { actionType: "BillPayment", url: "/acctmgmt/passthrough/billandpay", requiresAuth: true },
    { actionType: "BillDetails", url: "/acctmgmt/billandpay/bill", requiresAuth: true },
    { actionType: "PaymentArrangement", url: "/acctmgmt/billandpay/arrangement", requiresAuth: true },
    { actionType: "ManageProfile", url: "/acctmgmt/profile", requiresAuth: true },
    { actionType: "ManageWirelessPlan", url: "/acctmgmt/wireless/plan", requiresAuth: true },
    { actionType: "InternationalOptions", url: "/acctmgmt/wireless/international", requiresAuth: true },
    { actionType: "OrderStatus", url: "/acctmgmt/orders", requiresAuth: true },
    { actionType: "Offers", url: "/deals", requiresAuth: false },
    { actionType: "Support", url: "/support", requiresAuth: false },
    { actionType: "StoreLocator", url: `${siteUrl}/stores`, requiresAuth: false },
  ],
  upgradableDevices: {
    "lumo-12": "6712A",
    "lumo-11": "6411B",
    "lumo-10": "6110C",
    "lumo-9": "6109D",
    "lumo-8": "5808E",
    "trail-4": "6304T",
    "trail-mini": "5401M",
    "lumo-fold": "7801F",
    // The phone that early-order links sell before others can have it.
    ppo: "7801F",
  },
};
