import { AnalyticsManager } from "@quarvel/core/analytics";
import { recordOf } from "@quarvel/frame/adaptive-cards";
import type { ActivationResponse, AnalyticsEntry } from "../document/activationResponse";
import { CSIAnalyticsType } from "../document/vocabulary";

const withFlowType = (data: Record<string, unknown> | undefined, flowType: string | undefined) =>
  flowType ? { ...data, optionalData: { ...recordOf(data?.optionalData), flowType } } : { ...data };

/** Sends the analytics entries that steps bring along. One for each visit to a screen. */
export function createStepReporter(flowType: string | undefined) {
  let lastPageLoadCardId: string | undefined;
  let deferred: AnalyticsEntry | undefined;

  function send({ type, data }: AnalyticsEntry, hasFailed = false) {
    const event = withFlowType(data, flowType);
    if (type === CSIAnalyticsType.PAGE_LOAD && data) AnalyticsManager.sendRNPageLoad(event, false);
    if (type === CSIAnalyticsType.LINK_CLICK && data) AnalyticsManager.sendRNLinkClick(event);
    if (type !== CSIAnalyticsType.FORM_RESPONSE) return;
    const outcome = hasFailed ? { statusCode: "-1", successFlag: 0 } : { statusCode: "0", successFlag: 1 };
    AnalyticsManager.sendRNFormResponse({ ...event, ...outcome });
  }

  /** Answers whether the step has such an entry. */
  function reportAnalyticsByKey(step: ActivationResponse, key: string): boolean {
    const entry = step.placementAnalytics?.[key] ?? step.analytics?.[key];
    if (entry) send(entry);
    return !!entry;
  }

  const shouldDeferFormResponse = (entry: AnalyticsEntry | undefined) =>
    !deferred && entry?.type === CSIAnalyticsType.FORM_RESPONSE && !entry.data?.linkDestinationUrl;

  return {
    reportAnalyticsByKey,

    /** At most once in a row for each card that has an id. */
    reportPageLoad(step: ActivationResponse) {
      const cardId = step.adaptiveCard?.id;
      if (cardId && cardId === lastPageLoadCardId) return;
      lastPageLoadCardId = cardId;
      reportAnalyticsByKey(step, CSIAnalyticsType.PAGE_LOAD);
    },

    /** A form response that names no destination waits for the outcome of its step. */
    reportPress(step: ActivationResponse, analyticsId = "") {
      const entry = step.analytics?.[analyticsId];
      if (shouldDeferFormResponse(entry)) deferred = entry;
      else reportAnalyticsByKey(step, analyticsId);
    },

    reportOutcome(hasFailed: boolean) {
      if (deferred) send(deferred, hasFailed);
      deferred = undefined;
    },
  };
}
