import { AnalyticsManager, type OptionalData, type SheetReports } from "@quarvel/core/analytics";
import { useConst, useNewest } from "@quarvel/core/utils/hooks";
import { useTolerantWbbFeed, type WbbAnalytics } from "@quarvel/features/wbb/feed";
import {
  emptyWbbImpressionLinkClickAnalytic,
  emptyWbbImpressionViewAnalytic,
  emptyWbbLinkClickAnalytic,
  emptyWbbPageLoadAnalytic,
  emptyWbbSystemEventAnalytics,
  wbbAnalyticsExtractor as find,
} from "./extractor";

/** Names a record of the feed, and what the screen knows better than it. */
export interface WbbAnalyticIds {
  pageId?: string;
  /** Of a link. */
  componentId?: string;
  /** Of any other event. */
  eventId?: string;
  /** The page that the action leads to. */
  destinationPageId?: string;
  destinationUrl?: string;
  linkName?: string;
  linkPosition?: string;
  /** Such as `statusCode` and `successFlag`. */
  extraOptionalData?: OptionalData;
}

type Send = (ids: WbbAnalyticIds) => void;

const linkOf = (all: WbbAnalytics, ids: WbbAnalyticIds) => {
  const { linkName, linkPosition, destinationUrl, destinationPageId } = ids;
  const linkDestinationUrl = destinationUrl ?? find.extractDestinationPageUrl(all, destinationPageId);
  return {
    ...(linkName && { linkName }),
    ...(linkPosition && { linkPosition }),
    ...(linkDestinationUrl && { linkDestinationUrl }),
  };
};

/**
 * Reports by ids: the records come with the feed. A page that stands without a feed reports nothing, and neither does
 * one of which the feed knows nothing.
 */
export function useWbbAnalytics() {
  const newest = useNewest(useTolerantWbbFeed()?.analytics);
  return useConst(() => {
    const reporter =
      (send: (all: WbbAnalytics, ids: WbbAnalyticIds) => void): Send =>
      (ids) => {
        const all = newest.current;
        if (all && ids.pageId && all[ids.pageId]) send(all, ids);
      };

    return {
      /** For `reportedSheet`: a window's page load, and with `componentId` what closes it. */
      windowOf({ pageId, componentId }: WbbAnalyticIds): SheetReports {
        const all = newest.current ?? {};
        const close = find.extractWbbLinkClickAnalytics(all, pageId, componentId);
        return {
          pageLoad: find.extractWbbPageLoadAnalytics(all, pageId),
          linkClicks: { closeButton: close, swipeDrawerButton: close, backButton: close },
        };
      },
      pageLoad: reporter((all, { pageId }) =>
        AnalyticsManager.sendRNPageLoad({
          ...emptyWbbPageLoadAnalytic,
          ...find.extractWbbPageLoadAnalytics(all, pageId),
        }),
      ),
      linkClick: reporter((all, ids) =>
        AnalyticsManager.sendRNLinkClick({
          ...emptyWbbLinkClickAnalytic,
          ...find.extractWbbLinkClickAnalytics(all, ids.pageId, ids.componentId),
          ...linkOf(all, ids),
        }),
      ),
      submitEvent: reporter((all, ids) => {
        const record = find.extractWbbSubmitEventAnalytics(all, ids.pageId, ids.eventId);
        AnalyticsManager.sendRNFormResponse({
          ...emptyWbbLinkClickAnalytic,
          ...emptyWbbSystemEventAnalytics,
          ...record,
          ...linkOf(all, ids),
          ...outcomeOf(ids),
          optionalData: { ...record?.optionalData, ...ids.extraOptionalData },
        });
      }),
      systemEvent: reporter((all, ids) => {
        const record = find.extractWbbSystemEventAnalytics(all, ids.pageId, ids.eventId);
        AnalyticsManager.sendRNSystemEvent({
          ...emptyWbbSystemEventAnalytics,
          ...record,
          ...outcomeOf(ids),
          optionalData: { ...record?.optionalData, ...ids.extraOptionalData },
        });
      }),
      impression: reporter((all, { pageId, eventId }) =>
        AnalyticsManager.sendRNImpression({
          ...emptyWbbImpressionViewAnalytic,
          ...find.extractWbbImpressionEventAnalytics(all, pageId, eventId),
        }),
      ),
      impressionClick: reporter((all, ids) =>
        AnalyticsManager.sendRNImpressionClick({
          ...emptyWbbImpressionLinkClickAnalytic,
          ...find.extractWbbImpressionClickEventAnalytics(all, ids.pageId, ids.eventId),
          ...linkOf(all, ids),
        }),
      ),
    };
  });
}

/** An outcome is a field of its own in the event, wherever the screen names it. */
function outcomeOf({ extraOptionalData: { statusCode, successFlag } = {} }: WbbAnalyticIds) {
  return {
    ...(statusCode !== undefined && { statusCode: String(statusCode) }),
    ...(successFlag !== undefined && { successFlag: Number(successFlag) }),
  };
}
