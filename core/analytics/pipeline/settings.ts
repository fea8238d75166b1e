import { settings } from "@quarvel/core/config";

export const config = {
  /** Our organisation at the analytics vendor. */
  adobeMarketingId: "5C1E7A90B2D34F680A495FE1@AdobeOrg",
};

export const adobeConfig = {
  adobeURL: `${settings.siteUrl}/id?d_ver=2&d_orgid={{marketingCloudId}}`,
  adobeRegetVisitorIdURL: `${settings.siteUrl}/id?d_mid={{lastKnownMCIDhere}}&d_ver=2&d_orgid={{marketingCloudId}}`,
  timeoutRequest: 30_000,
};

export const analyticsConfig = {
  visitorIdURL: "{{baseUrl}}/morvask/morvaskv/v1/analyticsvisitorid",
  timeoutRequest: 5000,
};

/** Where events go, below the collection service's base URL. */
export const COLLECTION_PATH = "/morvask/morvaskc/v1/controllerdata";
