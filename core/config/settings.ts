import { isWeb } from "@quarvel/platform/device";

/** In the browser the app lives on the site that it talks to; phones are told another site at build time. */
const givenOrigin = (isWeb && globalThis.location?.origin) || process.env.EXPO_PUBLIC_SITE_URL;
const webDomain = "quarvel.example";
const surveyUrl = `${givenOrigin || "https://feedback-survey.example"}/survey/app-feedback`;

/** All that differs from one deployment to the next. */
export const settings = {
  siteUrl: givenOrigin || `https://www.${webDomain}`,
  /** Who answers the phone when no page names another number. */
  careNumber: "8005550142",
  /** Short links that lead into the app; they hold the same "action=" as the site's own. */
  shortLinkUrl: "https://go.quarvel.example",
  stageSiteUrl: `https://stage.${webDomain}`,
  mobileSiteUrl: givenOrigin || `https://m.${webDomain}`,
  webDomain,
  /** Where the app's own cookies are set: for all hosts of the domain, or for the given one alone. */
  initialCookies: givenOrigin
    ? { url: givenOrigin, domain: undefined }
    : { url: `https://.${webDomain}/`, domain: webDomain },
  /** The login platform. A site that was named at build time plays it too. */
  orvaneRedirectionHost: givenOrigin ? new URL(givenOrigin).host : `signin.${webDomain}`,
  stageOrvaneRedirectionHost: `signin.stage.${webDomain}`,
  /** Host of links for signing in by push message or by a phone call. */
  pushLoginDomain: `ivp.${webDomain}`,
  /** The service that knows a phone by its mobile data connection. */
  kobrixUrl: givenOrigin || `https://line.${webDomain}`,
  kobrixAppId: "myquarvel-mobile-app",
  /** Where this app is to be had. */
  appStoreUrl: `https://apps.${webDomain}/ios/myquarvel`,
  googlePlayUrl: `https://apps.${webDomain}/android/myquarvel`,
  /** Where the home-network manager app is to be had. */
  domivoAppStoreUrl: `https://apps.${webDomain}/domivo/ios`,
  domivoGooglePlayUrl: `https://apps.${webDomain}/domivo/android`,
  /** The maker's app that protects phones. `app/app.json` and `app/app.config.js` let the phone find it. */
  vexlonAppScheme: "com.vexlon.security://",
  /** Its pages open outside of the app. */
  vexlonDomain: "vexlon.example",
  /** The home gateway inside its own network. `app/app.config.js` lets Android reach it without TLS. */
  gatewayLanAddress: givenOrigin || "http://192.168.1.1",
  /** The gateway that the page of the older speed test is told of. */
  speedTestDeviceSerial: "00A1B2-R91QV7KD204815",
  /** Where customers say how they like the app: a page of an outside service. */
  feedbackSurveyUrl: { en: `${surveyUrl}?lang=en`, es: `${surveyUrl}?lang=es` },
  /** The analytics vendor, who gives each installation its visitor id. */
  analyticsVendorUrl: givenOrigin || `https://visitor.${webDomain}`,
  /** Our organisation there. */
  analyticsVendorId: "5C1E7A90B2D34F680A495FE1@AdobeOrg",
  waitingRoomCustomerId: "quarvel",
  /** Where the partner sells its fiber, in towns that our own does not reach. */
  partnerFiberShopUrl: `${givenOrigin || `https://www.${webDomain}`}/internet/quellon-fiber`,
  mockCtn: "5550100199",
  /** Sites that answer with canned data. */
  mockSiteUrls: [`https://mock.${webDomain}`],
  /** Pictures that change without a new version of the app. */
  assetHostUrl: givenOrigin || `https://assets.${webDomain}`,
  /** The older service for search suggestions. */
  siteSearchUrl: givenOrigin || `https://search.${webDomain}`,
  /** Maps in the browser, for phones without a map app. A site that was named at build time plays both. */
  webMapSearchUrl: `${givenOrigin || "https://www.google.com"}/maps/search/`,
  webMapUrl: `${givenOrigin || "https://maps.google.com"}/maps`,
  contentFeedUrl: `https://content.${webDomain}`,
  applePayMerchantId: "merchant.example.quarvel.app",
  /** The pay-by-bank provider. A site that was named at build time plays it too, as it does the card network. */
  bankLink: {
    scriptUrl: `${givenOrigin || "https://bank-link.example"}/partners/bank-link/link.js`,
    sandboxScriptUrl: `${givenOrigin || "https://sandbox.bank-link.example"}/partners/bank-link/link.js`,
    domains: ["trustly.com", "bank-link.example"],
    developmentOrigin: givenOrigin,
    signInPath: "/oauth/login",
  },
  clickToPay: {
    production: {
      dpaId: "6f1d2c84-3b7a-4e59-9c10-5a8e7d42b361",
      scriptUrl: `${givenOrigin || "https://click-to-pay.example"}/partners/click-to-pay/v2/lib.js`,
    },
    sandbox: {
      dpaId: "b92e07a5-61cd-4f38-8d24-0c3f9a17e5d8",
      scriptUrl: `${givenOrigin || "https://sandbox.click-to-pay.example"}/partners/click-to-pay/v2/lib.js`,
    },
  },
};
