import { AnalyticsManager, type Impression, type LinkClick } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";

interface CartButtonAnalytics {
  cartButtonLinkClick?: LinkClick;
  cartButtonImpression?: Impression;
}

const reports = () => mobileConfigManager.getConfigValue<CartButtonAnalytics>("cartButtonAnalytics");

export function sendCartLinkClickAnalytics(): void {
  const click = reports()?.cartButtonLinkClick;
  if (click) AnalyticsManager.sendRNLinkClick(click);
  else logger.error("CartButtonAnalytics: Error sending link click analytics");
}

export function sendCartImpressionAnalytics(): void {
  const impression = reports()?.cartButtonImpression;
  if (impression) AnalyticsManager.sendRNImpression(impression);
  else logger.error("CartButtonAnalytics: Error sending impression analytics");
}
