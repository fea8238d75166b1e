/*
 * Supports lists of add-ons with the style of an item by its place, and with following and
 * reporting a link. `navigateToLink` opens the link and then hands its reporting data to
 * `sendAddonLinkClick`, which can also be called alone.
 */
import {
  analyticsHandler,
  EVENTS,
  LinkPosition,
  PageName,
  PRODUCTS,
  TEMPLATE_INDEX,
} from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { PageSubject } from "@quarvel/frame/pages/subject";

export const MONTHLY_COST_POSTFIX = "/mo.";

interface AddonReporting {
  linkName?: string;
  linkPosition?: string;
  linkDestinationUrl?: string;
  /** Holds a placeholder for the item's position, which only the app knows. */
  "&&products"?: string;
  "&&events"?: string;
}

export interface AddonLink extends NativeFlowRequest {
  adb_reporting?: AddonReporting;
}

/** The extra style of a lone, a first or a last item; those in between have none. */
export function getAddonItemStyle<Style>(
  items: readonly unknown[],
  index: number,
  [lone, first, last]: readonly Style[],
): Style | undefined {
  // Checked first, because a lone item is also at index 0. With three items, 0 gives `first`, 1
  // gives undefined and 2 gives `last`.
  if (items.length === 1) return lone;
  if (index === 0) return first;
  return index === items.length - 1 ? last : undefined;
}

export function navigateToLink(link: AddonLink, line: PageSubject, index?: number): void {
  // The link is spread last, so its own fields win over the line's.
  nativeFlowNavigationHandler.navigate({ ...line, ...link });
  if (link.adb_reporting) sendAddonLinkClick(link.adb_reporting, index);
}

/**
 * The index replaces the placeholder in the products string, so item 2 is reported as "2". Without
 * an index "-1" goes in.
 */
export function sendAddonLinkClick(reporting: AddonReporting, index = -1): void {
  analyticsHandler.trackLinkClick(
    { linkName: reporting.linkName ?? "", linkPosition: reporting.linkPosition ?? LinkPosition.BODY },
    {
      linkDestinationUrl: reporting.linkDestinationUrl,
      [PRODUCTS]: reporting[PRODUCTS]?.replace(TEMPLATE_INDEX, String(index)),
      [EVENTS]: reporting[EVENTS],
    },
    { "page.pageInfo.friendlyPageName": PageName.DEVICE_HUB },
  );
}
