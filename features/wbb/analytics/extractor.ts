/*
 * Looks up the feed's analytics records by page id, then by component or event id, and offers
 * blank records to go beneath them. Any missing step of a lookup ends in undefined. Spreading
 * undefined adds nothing, so a caller that spreads the blank record first still sends every field.
 */
import type { WbbAnalytics } from "@quarvel/features/wbb/feed";

/** Finds what the feed wants reported; nothing where it has no record. */
export const wbbAnalyticsExtractor = {
  extractWbbPageLoadAnalytics: (all: WbbAnalytics, pageId = "") => all[pageId]?.pageLoad,
  extractDestinationPageUrl: (all: WbbAnalytics, pageId = "") => all[pageId]?.pageUrl,
  extractWbbLinkClickAnalytics: (all: WbbAnalytics, pageId = "", componentId = "") =>
    all[pageId]?.linkClick?.[componentId],
  extractWbbSubmitEventAnalytics: (all: WbbAnalytics, pageId = "", eventId = "") =>
    all[pageId]?.submitEvent?.[eventId],
  extractWbbSystemEventAnalytics: (all: WbbAnalytics, pageId = "", eventId = "") =>
    all[pageId]?.systemEvent?.[eventId],
  extractWbbImpressionEventAnalytics: (all: WbbAnalytics, pageId = "", eventId = "") =>
    all[pageId]?.impressionEvent?.[eventId],
  extractWbbImpressionClickEventAnalytics: (all: WbbAnalytics, pageId = "", eventId = "") =>
    all[pageId]?.impressionClickEvent?.[eventId],
};

export const emptyWbbPageLoadAnalytic = {
  friendlyPageName: "",
  locationUrl: "",
  pageFunction: "",
  lineOfBusiness: "",
  flowCode: "",
};

export const emptyWbbLinkClickAnalytic = { linkDestinationUrl: "", linkName: "", linkPosition: "" };

export const emptyWbbImpressionViewAnalytic = {
  componentName: "",
  componentOrder: 0,
  contentFriendlyName: "",
  contentSystem: "",
  slotOrder: 0,
};

/**
 * The two blank records share no field name, so neither overwrites the other.
 */
export const emptyWbbImpressionLinkClickAnalytic = {
  ...emptyWbbImpressionViewAnalytic,
  ...emptyWbbLinkClickAnalytic,
};

/**
 * The status code is text and the success flag a number; useWbbAnalytics converts a screen's own
 * outcome to the same types before laying it on top.
 */
export const emptyWbbSystemEventAnalytics = { statusCode: "", successFlag: 0, eventCode: "" };
