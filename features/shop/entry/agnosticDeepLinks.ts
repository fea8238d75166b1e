import type { AgnosticIntent } from "@quarvel/features/buying/names";
import type { EarlyOrder } from "./earlyOrder";

interface AgnosticDeepLinkOptions extends EarlyOrder {
  intent: AgnosticIntent;
  /** The line that is upgraded; empty while it is open. */
  subscriberNumber?: string;
  /** The phone that the link has named. */
  newDeviceSkuId?: string;
}

/** Answers true when it has taken the journey over, and never fails. */
export type AgnosticDeepLinkHandler = (url: string, options: AgnosticDeepLinkOptions) => Promise<boolean>;

let handler: AgnosticDeepLinkHandler = async () => false;

/** The product page that upgrades and new lines share stands above the shop and hands itself in. */
export function registerAgnosticDeepLinkHandler(offered: AgnosticDeepLinkHandler): void {
  handler = offered;
}

export const handleAgnosticDeepLink: AgnosticDeepLinkHandler = (url, options) => handler(url, options);
