/*
 * Picks the handler for an outside link by asking a fixed, ordered list whose link it is. The
 * handler is only returned, not run: the caller calls its handleLink, and reads undefined as a
 * link that nobody claims.
 */
import { BillPaymentsDeepLinksHandler } from "./billPaymentsDeepLinksHandler";
import { BugReplayLinksHandler } from "./bugReplayLinksHandler";
import { DeviceUpgradeDeepLinkHandler, DeviceUpgradeSeoLinkHandler } from "./deviceUpgradeHandlers";
import type { ExternalLinkHandler } from "./handler";
import { NativeDeepLinksHandler } from "./nativeDeepLinksHandler";
import { IvrLinksHandler, NavigationToAoLoggedInHandler, QrLinksHandler } from "./signInLinkHandlers";
import { SeoLinksHandler, SmartBannerLinksHandler } from "./sitePageHandlers";
import { WebViewDeepLinksHandler } from "./webViewDeepLinksHandler";

/** The first that accepts a link takes it. */
const chain: ExternalLinkHandler[] = [
  DeviceUpgradeSeoLinkHandler,
  SeoLinksHandler,
  BugReplayLinksHandler,
  QrLinksHandler,
  IvrLinksHandler,
  NavigationToAoLoggedInHandler,
  new NativeDeepLinksHandler(),
  DeviceUpgradeDeepLinkHandler,
  new BillPaymentsDeepLinksHandler(),
  SmartBannerLinksHandler,
  new WebViewDeepLinksHandler(),
];

export async function getExternalLinkHandler(url: unknown): Promise<ExternalLinkHandler | undefined> {
  if (typeof url !== "string") return undefined;
  // Asked one after another, as an answer may be a promise; handlers behind the first taker are
  // not asked.
  for (const handler of chain) {
    if (await handler.shouldHandleLink(url)) return handler;
  }
  return undefined;
}
