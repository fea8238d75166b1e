import type { AgnosticIntent } from "@quarvel/features/buying/names";

/** Answers true when it has taken the journey over. */
export type AgnosticDeepLinkHandler = (url: string, options: { intent: AgnosticIntent }) => Promise<boolean>;

let handler: AgnosticDeepLinkHandler = async () => false;

/** The product page that upgrades and new lines share stands above the shop and hands itself in. */
export function registerAgnosticDeepLinkHandler(offered: AgnosticDeepLinkHandler): void {
  handler = offered;
}

export const handleAgnosticDeepLink: AgnosticDeepLinkHandler = (url, options) => handler(url, options);
