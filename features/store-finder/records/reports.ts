/*
 * Sends the finder's analytics: link clicks and the outcome of searches and store choices. The
 * specific senders add their own data and pass it to the two general ones, which call
 * AnalyticsManager. Without a record from the card, nothing is sent.
 */
import {
  AnalyticsManager,
  type FormResponse,
  type LinkClick,
  type OptionalData,
} from "@quarvel/core/analytics";
import type {
  PhysicalAddress,
  SearchMethod,
  StoreDetailsAnalytics,
  StoreFinderAnalytics,
  StoreRecord,
} from "@quarvel/features/store-finder/names";
import { formatPhysicalAddressLines } from "./addresses";

// The records come with the finder's card, which may leave any of them out.

export function sendLinkClickAnalytics(linkClick: LinkClick | undefined): void {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
}

export function sendSubmitEvent(
  record: FormResponse,
  hasFailed: boolean,
  optionalData?: OptionalData,
  linkName?: string,
): void {
  // The two result fields run opposite ways: a failure gives statusCode "1" and successFlag 0, a
  // success "0" and 1. An empty linkName falls back to the record's own.
  AnalyticsManager.sendRNFormResponse({
    ...record,
    linkName: linkName || record.linkName,
    statusCode: hasFailed ? "1" : "0",
    successFlag: hasFailed ? 0 : 1,
    optionalData,
  });
}

export function sendSearchStoreSubmitEvent(
  hasFailed: boolean,
  searchMethod: SearchMethod,
  record: FormResponse | undefined,
  linkName?: string,
): void {
  if (record) sendSubmitEvent(record, hasFailed, { searchMethod }, linkName);
}

export function sendSelectStoreSubmitEvent(
  hasFailed: boolean,
  address: PhysicalAddress | undefined,
  record: FormResponse | undefined,
  storeId: StoreRecord["storeId"] = "",
  linkName?: string,
): void {
  if (!record) return;
  // The address goes out on one line, its line breaks turned into commas.
  const storeAddress = formatPhysicalAddressLines(address).replaceAll("\n", ", ");
  sendSubmitEvent(record, hasFailed, { storeID: String(storeId), storeAddress }, linkName);
}

export const sendUnSetMyStoreClickEvent = (analytics: StoreDetailsAnalytics | undefined) =>
  sendLinkClickAnalytics(analytics?.unSetMyStoreLinkClickAnalyticsV2);

export function sendPreferredStoreAnalytics(
  wasPreferred: boolean,
  { findStoreDetails }: StoreFinderAnalytics = {},
  { storeId, storeLocation }: StoreRecord,
): void {
  // Removing a preferred store is reported as a link click, choosing one as a successful form
  // response.
  const record = findStoreDetails?.selectStoreFormResponse;
  if (wasPreferred) sendUnSetMyStoreClickEvent(findStoreDetails);
  else sendSelectStoreSubmitEvent(false, storeLocation?.physicalAddress, record, storeId);
}
