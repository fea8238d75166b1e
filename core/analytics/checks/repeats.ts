import { isEqual } from "@quarvel/core/utils/pure";
import type { PageLoad } from "../types";
import { pageLoadModalKey } from "../vocabulary/fields";

let lastPageLoad: PageLoad | undefined;
let pageBefore: PageLoad | undefined;
let isModalOpen = false;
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
  isModalOpen = Boolean(page.optionalData?.[pageLoadModalKey]);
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

/** The page below a closed modal is the last one again, so that the same modal may be reported anew. */
export function forgetClosedModal(): void {
  if (isModalOpen) lastPageLoad = pageBefore;
  isModalOpen = false;
}
