/*
 * Turns a customer's thumb or sheet button into a filing of the call and, for two of the choices,
 * a change to its topic. A thumbs up is filed at once; the other thumb first keeps the call in
 * `params` and opens the sheet, whose buttons act on that kept call. `file` runs both changes side
 * by side, closes the sheet and shows one toast, which offers an undo if `fileCall` told the
 * answer that stood before.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { errorActionsOf, failureToast } from "@quarvel/features/call-assistant/common";
import {
  CallHistoryCardType,
  type CallsWindow,
  FeedbackReportModalButtonTypes as Choice,
  FeedbackButtonTypes,
  FeedbackSentimentType,
  RejectedCallsSheetsIds,
} from "@quarvel/features/call-assistant/names";
import { blockTopic, readTopics, removeItemFromList } from "@quarvel/features/call-assistant/topics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { RetryPositions, showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { categoryOf, getSuccessToastTitle } from "./feedbackRules";
import { fileCall } from "./fileCall";
import type { CallHistoryDay, CallRecord, FeedbackAnswer, FeedbackSheetData } from "./records";
import { useLatestFeedback } from "./state";
import { text } from "./texts";

/** The call that the sheet is about. */
export interface ActionSheetParams {
  sessionId?: string;
  intentText?: string;
  cardType: CallHistoryCardType;
  data: FeedbackSheetData;
}

/** What customers say of how the calls of a day were filed. */
export function useFeedback(day: CallHistoryDay, window: CallsWindow) {
  const { analytics, feedbackSheet } = day;
  const { successMessagesForFeedBack, undoButton } = feedbackSheet;
  const [params, setParams] = useState<ActionSheetParams>();
  const latest = useLatestFeedback();

  const templateOf = (button: Choice | FeedbackButtonTypes) =>
    feedbackSheet.actionButtons?.find(({ type }) => type === button)?.analyticsClick;

  const { rejectIntentConfirmationModal: rejection, allowIntentConfirmationModal: allowance } =
    analytics ?? {};
  // Without both a session and a topic text nothing is sent. The `undefined` then passes through
  // `Promise.all` and counts neither as a success nor as an error.
  const rejectTopic = ({ sessionId, intentText }: ActionSheetParams) =>
    sessionId && intentText ? blockTopic(intentText, sessionId, rejection?.yesRemoveFormResponse) : undefined;
  const allowTopic = ({ sessionId, intentText }: ActionSheetParams) =>
    sessionId && intentText
      ? removeItemFromList(intentText, sessionId, allowance?.yesRemoveFormResponse)
      : undefined;

  async function file(choice: Choice): Promise<ServiceResult<unknown, unknown>> {
    const desiredValue = categoryOf(choice);
    // No call kept yet, or a choice that has no category: nothing is sent and no toast appears.
    if (!params || !desiredValue) return [undefined, undefined];
    const isRejection = choice === Choice.BLOCKED;
    const report = {
      sessionId: params.sessionId ?? "",
      sentiment: FeedbackSentimentType.NEGATIVE,
      desiredValue,
    };
    // `changeTopic` sets both flags, so they may be read only after `Promise.all` has settled. If
    // the topics cannot be read, both stay false, and a failed filing then leaves the topic as it
    // is.
    let isNewTopic = false;
    let wasRejected = false;
    async function changeTopic(call: ActionSheetParams) {
      if (choice === Choice.REMOVE_FROM_REJECTED) return allowTopic(call);
      if (!isRejection || !call.intentText) return undefined;
      // The list has to be read before `rejectTopic` runs; afterwards it could no longer tell a
      // topic that was rejected earlier from one rejected just now.
      const [, topics] = await readTopics();
      wasRejected = !!topics?.rejectedIntents.includes(call.intentText);
      isNewTopic = !!topics && !wasRejected;
      return rejectTopic(call);
    }
    const [[error, before], topic] = await Promise.all([
      fileCall(report, window, templateOf(choice)),
      changeTopic(params),
    ]);
    await SheetManager.hide(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);

    const topicError = topic?.[0];
    if (error) {
      showToast(failureToast(error));
      // A call that has not moved turns no others away, unless they were turned away before.
      if (isNewTopic && !topicError && !mayHaveArrived(error)) void allowTopic(params);
      return [error, undefined];
    }
    // True where the topic ends up rejected: a block that worked (true === true), or a removal
    // that failed (false === false). A failed block and a removal that worked both give false, as
    // does a choice that touches no topic.
    const isTopicRejected = !!topic && isRejection === !topicError;
    // Later spreads win, so the undo button and its action replace fields of the same name from
    // the topic's failure toast.
    showToast({
      iconType: ToastIconType.SUCCESS,
      title: getSuccessToastTitle(choice, successMessagesForFeedBack),
      text: isTopicRejected ? text("callAssistantHistory.topicRejected") : undefined,
      ...(errorActionsOf(topicError)?.length && failureToast(topicError)),
      ...(before && wayBack(choice, params, before, wasRejected)),
    });
    return [undefined, before];
  }

  /** It outlives this page: the customer may have left the day when they press. */
  function wayBack(
    choice: Choice,
    moved: ActionSheetParams,
    before: FeedbackAnswer,
    wasRejected: boolean,
  ): ToastRecord {
    const { sessionId = "", cardType } = moved;
    // The value the call had before is sent as the wished one, which files it back.
    const { sentiment, currentValue: desiredValue } = before;
    // A topic that was turned away before the call moved stays so.
    const mayBeRejected =
      !wasRejected && (choice === Choice.BLOCKED || cardType === CallHistoryCardType.IMPORTANT);
    async function undo() {
      const [[error], topic] = await Promise.all([
        fileCall({ sessionId, sentiment, desiredValue }, window),
        mayBeRejected ? allowTopic(moved) : undefined,
      ]);
      const failure = error ?? topic?.[0];
      // The filing's error goes before the topic's. The new toast carries the same undo, and
      // pressing it runs both steps again, even if only one had failed.
      if (failure) showToast({ ...failureToast(failure), ...wayBack(choice, moved, before, wasRejected) });
    }
    return {
      actionButtonLabel: undoButton,
      actionPosition: RetryPositions.RIGHT_ALIGNED,
      action: () => void undo(),
      toastCustomTimeout: 8,
    };
  }

  // Needs no `onFailed`, as `file` shows its own failure toast.
  const choice = useSend(file);
  const thumbsUp = useSend(
    ({ id: sessionId }: CallRecord, desiredValue: CallHistoryCardType) =>
      fileCall(
        { sessionId, sentiment: FeedbackSentimentType.POSITIVE, desiredValue },
        window,
        analytics?.thumbsUpSwipe ?? templateOf(FeedbackButtonTypes.THUMBS_UP),
      ),
    { onFailed: (error) => showToast(failureToast(error)) },
  );

  return {
    params,
    isLoading: choice.isSending || thumbsUp.isSending || latest.isLoading,
    /** A thumb of a call's row. */
    onFeedbackPress(button: FeedbackButtonTypes, call: CallRecord, cardType: CallHistoryCardType) {
      if (button === FeedbackButtonTypes.THUMBS_UP) return void thumbsUp.send(call, cardType);
      setParams({ sessionId: call.id, intentText: call.intentText, cardType, data: feedbackSheet });
      void SheetManager.show(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);
    },
    /** A button of the sheet. */
    onPress(button: Choice) {
      // Cancel sends nothing, so its click is reported here and the sheet is closed directly.
      if (button !== Choice.CANCEL) return void choice.send(button);
      reportClick(templateOf(button));
      void SheetManager.hide(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);
    },
  };
}
