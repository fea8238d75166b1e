/*
 * Sends a report about one call and makes sure of its outcome. `sendOrLook` gets a way to send, a
 * way to read the day again and a test of whether that reading shows the report. For anything but
 * praise it also gets a change to lay over older readings of the day, so the call appears in its
 * new group.
 */
import { sendOrLook } from "@quarvel/core/sending";
import { askAnew, getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { type FormTemplate, reportOutcome } from "@quarvel/features/call-assistant/common";
import { type CallsWindow, FeedbackSentimentType } from "@quarvel/features/call-assistant/names";
import type { CallGroup, FeedbackAnswer, FeedbackReport } from "./records";
import { callHistoryApi, FEEDBACK_SLOT, readingOfDay } from "./state";

const { getCallHistoryData, sendFeedbackReport } = callHistoryApi.endpoints;

/**
 * Takes the call out of each group and puts it first in the group of the wanted type: with a in
 * IMPORTANT and b in BLOCKED, moving a to BLOCKED gives [] and [a, b]. The groups passed in are
 * not changed. If no group has that type, the call is in none of the results.
 */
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
  // Set only from an answer to `send`, so it stays undefined when a later look has to settle the
  // matter.
  let before: FeedbackAnswer | undefined;
  // Praise leaves a call where it is.
  const isPraise = sentiment === FeedbackSentimentType.POSITIVE;
  const look = () => askAnew(getCallHistoryData, day);
  const [failure] = await sendOrLook({
    name: { thing: `call ${sessionId}`, wish: `${sentiment} ${desiredValue}` },
    async send(): Promise<ServiceResult<FeedbackAnswer, unknown>> {
      const request = getAppDispatch()(sendFeedbackReport.initiate(report, FEEDBACK_SLOT));
      const outcome = await until<FeedbackAnswer, unknown>(request.unwrap());
      before = outcome[1];
      return outcome;
    },
    look,
    // A recorded sentiment decides by itself. Without one, finding the call in the wanted group
    // proves a move, but not praise, which moves nothing: that case gives undefined rather than
    // yes or no. A call absent from the wanted group gives false.
    isMade({ groups }) {
      const group = groups.find(({ type }) => type === desiredValue);
      const call = group?.calls.find(({ id }) => id === sessionId);
      if (call?.sentiment) return call.sentiment === sentiment;
      return call && isPraise ? undefined : !!call;
    },
    kept: isPraise
      ? undefined
      : {
          reading: readingOfDay(day),
          lay: (older) => ({ ...older, groups: withCallIn(older.groups, sessionId, desiredValue) }),
          askAgain: look,
        },
  });
  reportOutcome(template, failure);
  return failure ? [failure, undefined] : [undefined, before];
}
