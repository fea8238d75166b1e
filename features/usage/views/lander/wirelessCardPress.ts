/*
 * Reports a press on a wireless card to analytics, then opens the details page if its address is
 * valid.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { isValidUrl } from "@quarvel/core/utils/urls";
import type { UsageAnalytics } from "@quarvel/features/usage/calculations";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";

interface WirelessCardPress {
  type: string;
  title: string;
  url?: string;
  ban: string;
  ctn?: string;
  analytics: UsageAnalytics;
}

/** Opens the site's page with all records of a line. */
export function handleWirelessCardPress({ type, title, url = "", ban, ctn, analytics }: WirelessCardPress) {
  const click = analytics.wirelessUsage?.webLinkClick;
  // Only the first placeholder is replaced: "usage-[[XXX]]" with type "calls" becomes
  // "usage-calls".
  const linkDestinationUrl = click?.linkDestinationUrl?.replace("[[XXX]]", type);
  AnalyticsManager.sendRNLinkClick(
    click && linkDestinationUrl ? { ...click, linkDestinationUrl, linkName: title } : click,
  );
  // Not awaited, so navigation starts without its result; the same ban and ctn also go along in
  // inFocus.
  void setCurrentDeviceInFocusIfNeeded(ban, ctn);
  if (isValidUrl(url)) urlNavigationHandler.navigateToURI({ url, inFocus: { ban, ctn } });
}
