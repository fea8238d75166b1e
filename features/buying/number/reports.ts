/*
 * Sorts the analytics records that come with a card's content and sends some of them through
 * `AnalyticsManager`. The click records are only regrouped by option, and whoever builds the
 * options reports them. Page loads and form responses are sent from here, each as a copy with
 * further optional data, so the content's own records stay unchanged. Where the content brought no
 * record, nothing is sent.
 */
import {
  AnalyticsManager,
  type FormResponse,
  type LinkClick,
  type PageLoad,
  pageLoadModalKey,
} from "@quarvel/core/analytics";

/** An event as the card's content brings it. */
export interface Reported<Event> {
  data?: Event;
}

export interface NumberPortInCardAnalytics {
  keepMyNumberLinkClick?: Reported<LinkClick>;
  chooseADifferentNumberLinkClick?: Reported<LinkClick>;
  addNewNumberLinkClick?: Reported<LinkClick>;
  chooseADifferentAreaCodeLinkClick?: Reported<LinkClick>;
  keepMyNumberPageLoad?: Reported<PageLoad>;
  keepMyNumberExitLinkClick?: Reported<LinkClick>;
  keepMyNumberSaveLinkClick?: Reported<LinkClick>;
  keepMyNumberFormResponse?: Reported<FormResponse>;
  addNewNumberPageLoad?: Reported<PageLoad>;
  addNewNumberSaveLinkClick?: Reported<LinkClick>;
  addNewNumberFormResponse?: Reported<FormResponse>;
}

export const getNumberPortInAnalytics = (analytics: NumberPortInCardAnalytics = {}) => ({
  bringMyNumberAnalytics: {
    linkClick: analytics.keepMyNumberLinkClick?.data,
    chooseADifferentLinkClick: analytics.chooseADifferentNumberLinkClick?.data,
  },
  newNumberAnalytics: {
    linkClick: analytics.addNewNumberLinkClick?.data,
    chooseADifferentLinkClick: analytics.chooseADifferentAreaCodeLinkClick?.data,
  },
});

/**
 * The modal key is written after the record's own optional data, so it is true even if the content
 * sets it otherwise.
 */
export function reportModalOpened(pageLoad: Reported<PageLoad> | undefined): void {
  if (!pageLoad?.data) return;
  const { optionalData } = pageLoad.data;
  AnalyticsManager.sendRNPageLoad({
    ...pageLoad.data,
    optionalData: { ...optionalData, [pageLoadModalKey]: true },
  });
}

/** Reports how a request of a modal ended; a status of 0 is a success. */
export function sendSubmitEvent(
  record: Reported<FormResponse> | undefined,
  status = 0,
  statusMessage = "SUCCESS",
  searchMethod?: string,
): void {
  // With a record alone, "0", a flag of 1 and "SUCCESS" go out. A status of 404 gives "404" and a
  // flag of 0, but the message stays "SUCCESS" unless the caller passes one.
  if (!record?.data) return;
  AnalyticsManager.sendRNFormResponse({
    ...record.data,
    statusCode: String(status),
    successFlag: status === 0 ? 1 : 0,
    optionalData: { ...record.data.optionalData, searchMethod, statusMessage },
  });
}
