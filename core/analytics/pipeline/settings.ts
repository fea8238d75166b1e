import { settings } from "@quarvel/core/config";
import { ANALYTICS_ROUTES } from "@quarvel/core/config/routes";

export const config = {
  /** Our organisation at the analytics vendor. */
  adobeMarketingId: "5C1E7A90B2D34F680A495FE1@AdobeOrg",
};

const vendorUrl = `${settings.analyticsVendorUrl}${ANALYTICS_ROUTES.vendorVisitorId}`;

export const adobeConfig = {
  adobeURL: `${vendorUrl}?d_ver=2&d_orgid={{marketingCloudId}}`,
  adobeRegetVisitorIdURL: `${vendorUrl}?d_mid={{lastKnownMCIDhere}}&d_ver=2&d_orgid={{marketingCloudId}}`,
  timeoutRequest: 30_000,
};

export const analyticsConfig = {
  visitorIdURL: `{{baseUrl}}${ANALYTICS_ROUTES.visitorId}`,
  timeoutRequest: 5000,
};
