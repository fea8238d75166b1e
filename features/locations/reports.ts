/*
 * Sends the feature's page loads, clicks and impressions to analytics. Page details come from the
 * stored card data, looked up anew for each report, so what is sent depends on what has been
 * loaded by then.
 */
import {
  AnalyticsManager,
  ContentSystem,
  focusBan,
  LineOfBusiness,
  LinkPosition,
  PageFunctionCategoryName,
} from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { selectSelectedBan } from "@quarvel/features/home-network/household";
import type { LocationPage } from "./records";
import { selectLocationCardData } from "./state";

const pageOf = (name: LocationPage) => getAppSelector(selectLocationCardData)?.pages[name];
const focusedAccount = () => ({ [focusBan]: getAppSelector(selectSelectedBan) });

/**
 * Without data for the page nothing is sent, so a caller has to report again once it has arrived.
 */
export function reportPage(name: LocationPage): void {
  const page = pageOf(name);
  if (!page) return;
  AnalyticsManager.sendRNPageLoad({
    ...page,
    pageFunction: PageFunctionCategoryName.SERVICE,
    lineOfBusiness: LineOfBusiness.WIRELESS,
    optionalData: focusedAccount(),
  });
}

/**
 * Unlike a page load, a click is sent even without page data; it then lacks the page's fields and
 * has an empty destination. Leaving out `to` means the click stays on its page.
 */
export function reportClick(from: LocationPage, linkName = "", to: LocationPage = from): void {
  AnalyticsManager.sendRNLinkClick({
    ...pageOf(from),
    linkName,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: pageOf(to)?.locationUrl ?? "",
  });
}

export function reportEnableLinkSeen(label: string, positionIndex?: number): void {
  AnalyticsManager.sendRNImpression({
    componentName: "Device Locations Card",
    contentFriendlyName: label,
    slotOrder: 1,
    componentOrder: positionIndex,
    contentSystem: ContentSystem.STATIC,
    optionalData: focusedAccount(),
  });
}
