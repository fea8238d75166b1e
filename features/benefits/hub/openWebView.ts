/*
 * Follows a link from the hub, asking for a signed-in page, and reports the click. The two steps
 * do not depend on each other: a link without a report still opens, and a report without a link is
 * still sent.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { HubLink } from "./hubData";

export function openWebView({ link, handoffType, adb_reporting }: HubLink): void {
  if (link) urlNavigationHandler.navigateToURL({ urlToNavTo: link, requiresAuth: true, handoffType });
  if (adb_reporting?.linkClick) AnalyticsManager.sendRNLinkClick(adb_reporting.linkClick);
}
