/*
 * Sends the feedback prompt's page loads and clicks, and picks the records for them out of the
 * content. The hook reads the content from the store and hands out one record per event, so
 * components send what it returns without checking for gaps. The two send functions are for events
 * put together in code.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  getFriendlyName,
  getPageUrl,
  LineOfBusinessValues,
  type LinkClick,
  LinkPosition,
  type OptionalData,
  PageFunctionCategoryName,
} from "@quarvel/core/analytics";
import { PROMPT_URL } from "./feedbackInfo";
import { useFeedbackInfo } from "./useFeedbackInfo";

export const feedbackLinksOptionalAnalytics = { locationUrl: PROMPT_URL };
export const defaultData = {
  "page.category.pageGroup": "SUPPORT",
  "page.category.pageOwnership": "Consumer",
};

/** Reports a page as shown, also when it was the last one reported: the prompt lay over it. */
export function sendRNPageLoadAnalytics(pageName: string, optionalData?: OptionalData): void {
  // The defaults are spread last, so a caller can add keys but cannot replace the page group or
  // ownership.
  AnalyticsManager.sendRNPageLoad(
    {
      friendlyPageName: getFriendlyName(pageName),
      locationUrl: getPageUrl(pageName),
      pageFunction: PageFunctionCategoryName.SUPPORT,
      lineOfBusiness: LineOfBusinessValues.GENERAL,
      flowCode: FlowCodeValues.CASPERY,
      optionalData: { ...optionalData, ...defaultData },
    },
    false,
  );
}

export function sendRNLinkClickAnalytics(
  linkName: string | undefined,
  linkDestinationUrl: string,
  optionalData?: OptionalData,
): void {
  // The location is spread last for the same reason: whatever the caller passes, the click is
  // reported as made on the prompt.
  AnalyticsManager.sendRNLinkClick({
    linkName,
    linkDestinationUrl,
    linkPosition: LinkPosition.BODY,
    optionalData: { ...optionalData, "page.location.url": PROMPT_URL },
  });
}

/** The events that the content names, each empty where it names none. */
export function useAppFeedbackAnalytics() {
  const { entryPrompt, feedbackPrompt, feedbackInfo, feedbackActions, feedbackObj, feedbackState } =
    useFeedbackInfo();
  const pageName = feedbackState?.pageName ?? "";
  // Walks down to entry.analytics.linkClick and gives an empty record when any part on the way is
  // missing.
  const clickOf = (entry?: { analytics?: { linkClick?: LinkClick } }): LinkClick =>
    entry?.analytics?.linkClick ?? {};

  return {
    entryPageLoadAnalytics: entryPrompt?.analytics?.pageLoad?.data ?? {},
    feedbackPageLoadAnalytics: feedbackPrompt?.analytics?.pageLoad?.data ?? {},
    closeDrawerAnalytics: clickOf(feedbackInfo.actions?.closeDrawer),
    closeAnalytics: clickOf(entryPrompt?.actions?.closeX),
    notNowAnalytics: clickOf(feedbackActions.notNow),
    feedbackAnalytics: clickOf(feedbackObj),
    dontShowAgainAnalytics: clickOf(feedbackPrompt?.checkboxAnalytics),
    thumbsDownAnalytics: clickOf(entryPrompt?.actions?.thumbsDown),
    thumbsUpAnalytics: clickOf(entryPrompt?.actions?.thumbsUp),
    /** For a click that closes the prompt: the page below is in view again. */
    linkClickAnalytics({ linkName }: LinkClick) {
      sendRNLinkClickAnalytics(linkName, PROMPT_URL, { "page.location.url": PROMPT_URL });
      // Comes after the click, so the click is still counted on the prompt before the page below
      // is reported again.
      sendRNPageLoadAnalytics(pageName);
    },
  };
}
