import type { OptionalData, PageModel } from "../types";
import { analyticsHandler, type Link } from "./analyticsHandler";

export interface CustomAnalytics {
  linkClick?: Link;
  optionalData?: OptionalData;
  pageName?: string;
  pageOriginUrl?: string;
}

/** What a button of the component kits reports when it is pressed. */
export interface ButtonAnalytics extends CustomAnalytics {
  pageVisit?: PageModel;
}

/** The link click of a button, with what its screen knows better laid over it. */
export function sendAnalytics(button?: ButtonAnalytics, custom?: CustomAnalytics): void {
  if (!button && !custom?.linkClick) return;
  analyticsHandler.trackLinkClick(
    { ...button?.linkClick, ...custom?.linkClick },
    { ...button?.optionalData, ...custom?.optionalData },
    button?.pageVisit,
  );
}

/** A link click that belongs to a page given by its model. */
export function sendLinkClickMainUtil(
  click?: (Link & { linkDestinationUrl?: string; optionalData?: OptionalData }) | null,
  pageModel?: PageModel,
): void {
  const { linkName = "", linkPosition = "", linkDestinationUrl, optionalData } = click ?? {};
  analyticsHandler.trackLinkClick(
    { linkName, linkPosition },
    { linkDestinationUrl, ...optionalData },
    pageModel,
  );
}
