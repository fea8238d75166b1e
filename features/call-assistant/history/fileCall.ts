import { mayHaveArrived } from "@quarvel/core/network";
import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { reportOutcome } from "@quarvel/features/call-assistant/common";
import type { CallsWindow } from "@quarvel/features/call-assistant/names";
import type { FeedbackAnswer, FeedbackReport } from "./records";
import { callHistoryApi, FEEDBACK_SLOT } from "./state";

const { getCallHistoryData, sendFeedbackReport } = callHistoryApi.endpoints;

/**
 * Tells the assistant where a call of that day belongs. Answers with what the call had before, unless the answer was
 * lost and only the day itself knows that the call has moved.
 */
export async function fileCall(
  report: FeedbackReport,
  day: CallsWindow,
  template?: Parameters<typeof reportOutcome>[0],
): Promise<ServiceResult<FeedbackAnswer | undefined, unknown>> {
  const request = getAppDispatch()(sendFeedbackReport.initiate(report, FEEDBACK_SLOT));
  const [error, answer] = await until<FeedbackAnswer, unknown>(request.unwrap());
  const failure = error && mayHaveArrived(error) && (await isFiled(report, day)) ? undefined : error;
  reportOutcome(template, failure);
  return failure ? [failure, undefined] : [undefined, answer];
}

async function isFiled({ sessionId, sentiment, desiredValue }: FeedbackReport, day: CallsWindow) {
  const request = getAppDispatch()(
    getCallHistoryData.initiate(day, { forceRefetch: true, subscribe: false }),
  );
  const [, answer] = await until(request.unwrap());
  const group = answer?.groups?.find(({ type }) => type === desiredValue);
  return group?.calls.some((call) => call.id === sessionId && call.sentiment === sentiment) ?? false;
}
