import { failureFate } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { errorActionsOf, reportOutcome, unknownError } from "@quarvel/features/call-assistant/common";
import { RejectedCallsSheetsIds } from "@quarvel/features/call-assistant/names";
import { blockTopic } from "@quarvel/features/call-assistant/topics";
import { failureWords } from "@quarvel/frame/failure-words";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import type { CallSession, TakeoverAnswer } from "./records";
import { readSession, useLazyRejectQuery, useLazyTakeoverQuery } from "./state";
import { text } from "./texts";

type Outcome = ServiceResult<unknown, unknown>;

/** A refusal carries the report's template too. */
const templateIn = (answer: unknown) =>
  (answer as TakeoverAnswer | undefined)?.analytics?.callScreeningPage?.answerTakeOverCallFormResponse;
const bodyOf = (error: unknown) => (isRecord(error) ? error.data : undefined);

/** What the customer does with a call. The session shows what has become of it. */
export function useCallActions(session: CallSession, sessionId: string) {
  const { id, labels, analytics } = session;
  const [takeover] = useLazyTakeoverQuery();
  const [reject] = useLazyRejectQuery();
  const { goOn } = useOwnPage();
  /** Until the session knows of it, and once the customer need not wait for it any longer. */
  const [transfer, setTransfer] = useState<"underWay" | "givenUp">();

  const look = () => readSession(sessionId);

  function showError(error?: unknown) {
    const actions = errorActionsOf(error);
    // The back end may want nothing to be said.
    if (actions?.length === 0) return;
    // The caller is waiting: where nothing has changed, the next press works at once.
    const advice =
      failureFate(error) === "notMade" ? failureWords("notMade").text : labels.pleaseTryAgainLater;
    const { title, message } = actions
      ? (actions[0]?.data ?? unknownError().data)
      : { title: labels.weHitASnag, message: advice };
    showToast({ title, text: message, iconType: ToastIconType.ERROR_ALERT_ICON, showCloseButton: false });
  }

  const accept = useSend(
    async (): Promise<Outcome> => {
      if (!id) return [undefined, undefined];
      const [error, answer] = await sendOrLook({
        name: { thing: `screened call ${id}`, wish: "take over" },
        async send(): Promise<Outcome> {
          const outcome = await until<TakeoverAnswer, unknown>(takeover({ id }).unwrap());
          reportOutcome(templateIn(outcome[1] ?? bodyOf(outcome[0])), outcome[0]);
          return outcome;
        },
        look,
        // Of a call that has ended the page says how.
        isMade: (now) => now.isTransferring || !!now.endTimestamp,
      });
      if (error) return [error, undefined];
      if (session.endTimestamp) return [undefined, answer];
      await look();
      setTransfer("underWay");
      return [undefined, answer];
    },
    { tellFailure: showError },
  );

  const rejection = useSend(
    async (): Promise<ServiceResult<CallSession | undefined, unknown>> => {
      reportClick(analytics?.callScreeningPage?.rejectCallsLinkClick);
      if (!id) return [undefined, undefined];
      const [error] = await sendOrLook({
        name: { thing: `screened call ${id}`, wish: "reject" },
        send: () => until<unknown, unknown>(reject({ id }).unwrap()),
        look,
        isMade: (now) => !!now.endTimestamp,
      });
      // One that the caller has ended need not be rejected any more.
      const [, now] = await look();
      return error && !now?.endTimestamp ? [error, undefined] : [undefined, now ?? session];
    },
    {
      onSent(now) {
        // Without a topic there is nothing to reject from now on.
        if (!now?.intent || now.isIntentRejected) return;
        goOn(() => void SheetManager.show(RejectedCallsSheetsIds.REJECT_TOPIC_CONFIRMATION_MODAL));
      },
      tellFailure: showError,
    },
  );

  const topic = useSend(
    async (sessionId: string, intent: string): Promise<Outcome> => {
      const template = analytics?.rejectIntentConfirmationModal?.yesRemoveFormResponse;
      const outcome = await blockTopic(intent, sessionId, template);
      if (!outcome[0]) await look();
      return outcome;
    },
    {
      onSent() {
        void SheetManager.hide(RejectedCallsSheetsIds.REJECT_TOPIC_CONFIRMATION_MODAL);
        showToast({ title: labels.topicRejected, iconType: ToastIconType.SUCCESS, showCloseButton: false });
      },
      tellFailure: showError,
    },
  );

  const hasTransfer = accept.isSending || transfer === "underWay" || !!session.isTransferring;
  return {
    performAcceptAction() {
      setTransfer(undefined);
      return accept.send();
    },
    performRejectAction: rejection.send,
    performUpdateBlock: topic.send,
    isRejecting: rejection.isSending,
    isBlocking: topic.isSending,
    /** The phone is about to ring: also when the customer has left the page meanwhile and comes back. */
    isTransferring: hasTransfer && transfer !== "givenUp" && !session.endTimestamp,
    /** Whether it has come through, the session may tell only once it has ended: the call's page is there again. */
    giveUpTransfer() {
      setTransfer("givenUp");
      showToast({
        title: text("callAssistantScreening.notRung.question"),
        text: text("callAssistantScreening.notRung.advice"),
        iconType: ToastIconType.INFO,
        showCloseButton: false,
      });
    },
  };
}
