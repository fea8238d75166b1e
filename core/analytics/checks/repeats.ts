import { isEqual } from "@quarvel/core/utils/pure";
import type { PageLoad } from "../types";
import { pageLoadModalKey } from "../vocabulary/fields";

let lastPageLoad: PageLoad | undefined;
let pageBefore: PageLoad | undefined;
/** What each open window lies over, the page first: a window may open another one. */
let beneathWindows: (PageLoad | undefined)[] = [];
let lastImpressions: string[] | undefined;

export const isRepeatedPageLoadEvent = (page: PageLoad): boolean =>
  page.locationUrl === lastPageLoad?.locationUrl;

export const getPrevPageLoadEvent = (): PageLoad | undefined => lastPageLoad;

/** Of the optional data only the link that led to the page is worth remembering. */
export function updatePagePrevPageLoadData(page?: PageLoad): void {
  if (!page) {
    lastPageLoad = undefined;
    return;
  }
  const { linkDestinationUrl, linkName } = page.optionalData ?? {};
  beneathWindows = page.optionalData?.[pageLoadModalKey] ? [...beneathWindows, pageBefore] : [];
  lastPageLoad = { ...page, optionalData: { linkDestinationUrl, linkName } };
}

export const isRepeatedImpression = (products?: string[]): boolean => isEqual(products, lastImpressions);

export function updatePrevImpressionData(products?: string[]): void {
  lastImpressions = products;
}

export function resetPreviousAnalyticData(): void {
  pageBefore = lastPageLoad;
  lastPageLoad = undefined;
  lastImpressions = undefined;
}

/** What lies below a closed modal is the last one again, so that the same modal may be reported anew. */
export function forgetClosedModal(): void {
  if (beneathWindows.length > 0) lastPageLoad = beneathWindows.pop();
}
