/*
 * Builds the addresses and time limits, in milliseconds, of the two kinds of visitor-id request
 * once, at load; the {{...}} placeholders stay in until visitorId.ts fills them for each request.
 */
import { settings } from "@quarvel/core/config";
import { ANALYTICS_ROUTES } from "@quarvel/core/config/routes";

export const config = {
  adobeMarketingId: settings.analyticsVendorId,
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
