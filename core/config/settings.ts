import { isWeb } from "@quarvel/platform/device";

/**
 * All that differs from one deployment to the next. In the browser the app lives on the site that it talks to;
 * phones are told the site at build time.
 */
const siteOrigin =
  (isWeb && globalThis.location?.origin) || process.env.EXPO_PUBLIC_SITE_URL || "https://www.quarvel.example";

export const settings = {
  siteUrl: siteOrigin,
  stageSiteUrl: "https://stage.quarvel.example",
  mobileSiteUrl: process.env.EXPO_PUBLIC_SITE_URL || isWeb ? siteOrigin : "https://m.quarvel.example",
  /** The domain that the site's cookies belong to. */
  webDomain: "quarvel.example",
  orvaneRedirectionHost: "signin.quarvel.example",
  stageOrvaneRedirectionHost: "signin.stage.quarvel.example",
  /** Host of links for signing in by push message or by a phone call. */
  pushLoginDomain: "ivp.quarvel.example",
  /** The service that knows a phone by its mobile data connection. */
  kobrixUrl: siteOrigin,
  kobrixAppId: "myquarvel-mobile-app",
  waitingRoomCustomerId: "quarvel",
  mockCtn: "5550100199",
  /** Sites that answer with canned data. */
  mockSiteUrls: ["https://mock.quarvel.example"],
  contentFeedUrl: "https://content.quarvel.example",
};
