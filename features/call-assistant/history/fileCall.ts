import { keepConfirmed, sendOrLook } from "@quarvel/core/sending";
import { askAnew, getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { type FormTemplate, reportOutcome } from "@quarvel/features/call-assistant/common";
import { type CallsWindow, FeedbackSentimentType } from "@quarvel/features/call-assistant/names";
import type { CallGroup, CallHistoryDay, FeedbackAnswer, FeedbackReport } from "./records";
import { callHistoryApi, FEEDBACK_SLOT, readingOfDay } from "./state";

const { getCallHistoryData, sendFeedbackReport } = callHistoryApi.endpoints;

function withCallIn(groups: CallGroup[], id: string, type: string): CallGroup[] {
  const moved = groups.flatMap(({ calls }) => calls).filter((call) => call.id === id);
  return groups.map((group) => {
    const others = group.calls.filter((call) => call.id !== id);
    return { ...group, calls: group.type === type ? [...moved, ...others] : others };
  });
}

/**
 * Tells the assistant where a call of that day belongs. Answers with what the call had before, unless the answer was
 * lost and only the day itself knows that the call has moved.
 */
export async function fileCall(
  report: FeedbackReport,
  day: CallsWindow,
  template?: FormTemplate,
): Promise<ServiceResult<FeedbackAnswer | undefined, unknown>> {
  const { sessionId, sentiment, desiredValue } = report;
  let before: FeedbackAnswer | undefined;
  const thing = `call ${sessionId}`;
  function isMade({ groups }: CallHistoryDay) {
    const group = groups.find(({ type }) => type === desiredValue);
    const call = group?.calls.find(({ id }) => id === sessionId);
    if (call?.sentiment) return call.sentiment === sentiment;
    // Praise leaves a call where it is.
    return call && sentiment === FeedbackSentimentType.POSITIVE ? undefined : !!call;
  }
  const [failure] = await sendOrLook({
    name: { thing, wish: `${sentiment} ${desiredValue}` },
    async send(): Promise<ServiceResult<FeedbackAnswer, unknown>> {
      const request = getAppDispatch()(sendFeedbackReport.initiate(report, FEEDBACK_SLOT));
      const outcome = await until<FeedbackAnswer, unknown>(request.unwrap());
      before = outcome[1];
      return outcome;
    },
    look: () => askAnew(getCallHistoryData, day),
    isMade,
  });
  if (!failure && sentiment !== FeedbackSentimentType.POSITIVE)
    void keepConfirmed<CallHistoryDay>({
      thing,
      reading: readingOfDay(day),
      isMade,
      lay: (older) => ({ ...older, groups: withCallIn(older.groups, sessionId, desiredValue) }),
      askAgain: () => askAnew(getCallHistoryData, day),
    });
  reportOutcome(template, failure);
  return failure ? [failure, undefined] : [undefined, before];
}
