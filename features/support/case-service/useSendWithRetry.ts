import { labelsOver } from "@quarvel/core/i18n";
import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { sessionTimeout } from "@quarvel/core/session";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { failureWords, type Reason } from "@quarvel/frame/failure-words";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect, useRef } from "react";
import { UnreadableFile } from "./files";
import { text } from "./texts";

const TOAST_ACTION_DELAY_MS = 200;
const FAILURES_UNTIL_FINAL = 2;

/** A toast's action, which waits for the toast to leave. */
export const afterToast = (action: () => void) => () => void sessionTimeout(action, TOAST_ACTION_DELAY_MS);

interface ErrorLabels {
  toastErrorHeader?: string;
  toastErrorMessage?: string;
  toastErrorButton?: string;
  toastErrorFinalHeader?: string;
  toastErrorFinalMessage?: string;
}

interface Options<Payload> {
  labels: ErrorLabels | undefined;
  /** Asked before each attempt, a retry too. */
  canSend: () => boolean;
  onSent?: (payload: Payload) => void;
  isFinal?: boolean;
  /** Tells a failure that only this page knows, and answers whether it has. */
  tellOwn?: (error: Error) => boolean;
}

/**
 * A send whose first failure offers another try, and whose second in a row does not. A refusal says why instead. The
 * page stays meanwhile.
 */
export function useSendWithRetry<Payload>(
  change: () => Promise<ServiceResult<Payload>>,
  { labels, canSend, onSent, isFinal, tellOwn }: Options<Payload>,
) {
  const stayDuring = useStayDuring();
  const failures = useRef(0);
  const isRetryOffered = useRef(false);
  const isMounted = useIsMounted();

  const sending = useSend(() => stayDuring(change()), {
    isFinal,
    onSent(payload) {
      failures.current = 0;
      onSent?.(payload);
    },
    tellFailure(error) {
      if (tellOwn?.(error)) return;
      const reason = failureWords("refused", error);
      if (error instanceof UnreadableFile) tellUnreadable();
      else if (mayHaveArrived(error)) tellUnknown();
      else if (reason) tellRefused(reason);
      else if (++failures.current < FAILURES_UNTIL_FINAL && isMounted.current) offerRetry();
      else tellFinal();
    },
  });
  const label = labelsOver(text, "caseService.notSent", labels);

  function send() {
    withdrawRetry(isRetryOffered);
    if (!sending.isSending && canSend()) void sending.send();
  }
  const latestSend = useRef(send);
  useEffect(() => {
    latestSend.current = send;
  });
  useEffect(() => () => withdrawRetry(isRetryOffered), []);

  function offerRetry() {
    isRetryOffered.current = true;
    showToast({
      title: label("toastErrorHeader"),
      text: label("toastErrorMessage"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
      showCloseButton: false,
      actionButtonLabel: label("toastErrorButton"),
      actionPosition: RetryPositions.RIGHT,
      action: afterToast(() => isRetryOffered.current && latestSend.current()),
      onGone(reason) {
        if (reason !== "pressed") isRetryOffered.current = false;
      },
    });
  }

  function tellFinal() {
    showToast({
      title: labels?.toastErrorFinalHeader || label("toastErrorHeader"),
      text: label("toastErrorFinalMessage"),
      iconType: ToastIconType.ERROR,
      showCloseButton: false,
    });
  }

  function tellRefused(reason: Reason) {
    showToast({ title: label("toastErrorHeader"), ...reason, iconType: ToastIconType.ERROR });
  }

  function tellUnreadable() {
    showToast({
      title: text("caseService.unreadableTitle"),
      text: text("caseService.unreadable"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
  }

  /** Another try could send it twice: that is left to the customer. */
  function tellUnknown() {
    showToast({
      title: text("caseService.unknownTitle"),
      text: text("caseService.unknown"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
  }

  return { send, isSending: sending.isSending };
}

/** Once the customer has sent by hand or left, the toast must not send a second time. */
function withdrawRetry(isOffered: { current: boolean }) {
  if (isOffered.current) showToast({ show: false });
  isOffered.current = false;
}
