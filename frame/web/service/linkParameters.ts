import { AnalyticsManager, analyticsModule, config } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { withQuery } from "@quarvel/core/utils/urls";
import { isCarrierAddress } from "@quarvel/frame/web/address";

/** Adds what lets the web site's analytics go on with the app's visit. Other companies learn nothing of it. */
export function addAdditionalParameters(url: string): string {
  if (!isCarrierAddress(url)) return url;
  const stack = AnalyticsManager.getAzureMorvaskCookie();
  return withQuery(
    url,
    `adobe_mc=${generateAdobeMC()}` +
      `&user.adid=${encodeURIComponent(appConfig.advertisingId)}` +
      (stack ? `&azure_morvask_stack=${stack}` : ""),
  );
}

/** The analytics vendor's visitor mark for a change from app to web; its seconds keep their fraction. */
export function generateAdobeMC(now = Date.now()): string {
  return encodeURIComponent(
    `TS=${now / 1000}|MCMID=${analyticsModule.visitorId ?? ""}|MCORGID=${config.adobeMarketingId}`,
  );
}
