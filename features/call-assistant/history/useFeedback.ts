import type { LinkClick } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { errorActionsOf, failureToast, reportOutcome } from "@quarvel/features/call-assistant/common";
import {
  CallHistoryCardType,
  FeedbackReportModalButtonTypes as Choice,
  FeedbackButtonTypes,
  FeedbackSentimentType,
  RejectedCallsSheetsIds,
} from "@quarvel/features/call-assistant/names";
import { blockTopic, removeItemFromList } from "@quarvel/features/call-assistant/topics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { categoryOf, getSuccessToastTitle } from "./feedbackRules";
import type {
  CallHistoryDay,
  CallRecord,
  FeedbackAnswer,
  FeedbackReport,
  FeedbackSheetData,
} from "./records";
import { useSendFeedbackReportMutation } from "./state";

/** The call that the sheet is about. */
export interface ActionSheetParams {
  sessionId?: string;
  intentText?: string;
  cardType: CallHistoryCardType;
  data: FeedbackSheetData;
}

type Press = Choice | typeof FeedbackButtonTypes.THUMBS_UP;

/** What customers say of how a call was filed. `readDay` asks the back end where the calls stand now. */
export function useFeedback(day: CallHistoryDay, readDay: () => Promise<{ data?: CallHistoryDay }>) {
  const { analytics, feedbackSheet } = day;
  const [sendFeedbackReport] = useSendFeedbackReportMutation();
  const [params, setParams] = useState<ActionSheetParams>();

  const report = (body: FeedbackReport) => until<FeedbackAnswer, unknown>(sendFeedbackReport(body).unwrap());

  function sendFeedBackFormResponse(button: Press, error: unknown) {
    const template: LinkClick | undefined =
      (button === FeedbackButtonTypes.THUMBS_UP && analytics?.thumbsUpSwipe) ||
      feedbackSheet.actionButtons?.find(({ type }) => type === button)?.analyticsClick;
    reportOutcome(template, error);
  }

  async function performUpdateBlock(sessionId: string, intent: string) {
    const template = analytics?.rejectIntentConfirmationModal?.yesRemoveFormResponse;
    const [error] = await blockTopic(intent, sessionId, template);
    if (error && errorActionsOf(error)?.length) showToast(failureToast(error));
  }

  const allowTopic = (sessionId: string, intent: string) =>
    removeItemFromList(intent, sessionId, analytics?.allowIntentConfirmationModal?.yesRemoveFormResponse);

  /** Says where the call is now, and offers the way back. */
  function showSuccess(choice: Choice, moved: ActionSheetParams, answer: FeedbackAnswer | undefined) {
    showToast({
      iconType: ToastIconType.SUCCESS,
      title: getSuccessToastTitle(choice, feedbackSheet.successMessagesForFeedBack),
      ...(answer && {
        actionButtonLabel: feedbackSheet.undoButton,
        actionPosition: RetryPositions.RIGHT_ALIGNED,
        action: () => void undo.send(moved, answer),
        toastCustomTimeout: 8,
      }),
    });
  }

  async function file(choice: Choice): Promise<ServiceResult<unknown, unknown>> {
    const desiredValue = categoryOf(choice);
    if (!params || !desiredValue) return [undefined, undefined];
    const { sessionId = "", intentText } = params;
    if (sessionId && intentText) {
      if (choice === Choice.BLOCKED) void performUpdateBlock(sessionId, intentText);
      if (choice === Choice.REMOVE_FROM_REJECTED) void allowTopic(sessionId, intentText);
    }
    const [error, answer] = await report({
      sessionId,
      sentiment: FeedbackSentimentType.NEGATIVE,
      desiredValue,
    });
    sendFeedBackFormResponse(choice, error);
    const hasMoved = !error || (await isFiledAs(sessionId, desiredValue));
    await SheetManager.hide(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);
    if (!hasMoved) return [error, undefined];
    showSuccess(choice, params, answer);
    return [undefined, answer];
  }

  /** After a lost answer only the list knows whether the call has moved. */
  async function isFiledAs(sessionId: string, category: CallHistoryCardType) {
    const { data } = await readDay();
    const group = data?.groups.find(({ type }) => type === category);
    return group?.calls.some(({ id }) => id === sessionId) ?? false;
  }

  const onFailed = (error: unknown) => showToast(failureToast(error));
  const choice = useSend(file, { onFailed });

  const undo = useSend(
    async ({ sessionId, intentText, cardType }: ActionSheetParams, answer: FeedbackAnswer) => {
      if (!sessionId) return [undefined, undefined];
      // The topic had joined the rejected ones with the call.
      if (cardType === CallHistoryCardType.IMPORTANT && intentText) void allowTopic(sessionId, intentText);
      return report({ sessionId, sentiment: answer.sentiment, desiredValue: answer.currentValue });
    },
    { onFailed },
  );

  const thumbsUp = useSend(
    async (call: CallRecord, category: CallHistoryCardType) => {
      const outcome = await report({
        sessionId: call.id,
        sentiment: FeedbackSentimentType.POSITIVE,
        desiredValue: category,
      });
      sendFeedBackFormResponse(FeedbackButtonTypes.THUMBS_UP, outcome[0]);
      return outcome;
    },
    { onFailed },
  );

  return {
    params,
    isLoading: choice.isSending || undo.isSending || thumbsUp.isSending,
    /** A thumb of a call's row. */
    onFeedbackPress(button: FeedbackButtonTypes, call: CallRecord, cardType: CallHistoryCardType) {
      if (button === FeedbackButtonTypes.THUMBS_UP) return void thumbsUp.send(call, cardType);
      setParams({ sessionId: call.id, intentText: call.intentText, cardType, data: feedbackSheet });
      void SheetManager.show(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);
    },
    /** A button of the sheet. */
    onPress(button: Choice) {
      if (button !== Choice.CANCEL) return void choice.send(button);
      reportClick(feedbackSheet.actionButtons?.find(({ type }) => type === button)?.analyticsClick);
      void SheetManager.hide(RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID);
    },
  };
}
