/*
 * Joins the wording and toasts of useAllowConfirmationModal, the sending of useSend and the look
 * of ConfirmationSheet into one question. A yes runs the owner's onAllow. Success hides the sheet,
 * while a failure leaves it open and is told through the toast functions that the sheet itself has
 * handed over.
 */
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type ConfirmationLabels, failureToast } from "@quarvel/features/call-assistant/common";
import { RejectedCallsSheetsIds } from "@quarvel/features/call-assistant/names";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { ConfirmationSheet } from "./ConfirmationSheet";
import { useAllowConfirmationModal } from "./useAllowConfirmationModal";

interface AllowIntentConfirmationModalProps {
  topic: string;
  onAllow: (labels: Partial<ConfirmationLabels> | undefined) => Promise<ServiceResult<unknown, unknown>>;
}

/** Asks whether calls on a topic may come through again. */
export function AllowIntentConfirmationModal({ topic, onAllow }: AllowIntentConfirmationModalProps) {
  const { onOpen, onClose, data, toasts, setToastMessagesFuncs } = useAllowConfirmationModal();
  // Passes on the labels as the back end sent them, not the ones ConfirmationSheet has filled up
  // with the app's own words.
  const { send, isSending } = useSend(() => onAllow(data?.labels), {
    onSent: () => void SheetManager.hide(RejectedCallsSheetsIds.CONFIRMATION_MODAL),
    onFailed: (error) => toasts.current.genericShowToast?.(failureToast(error)),
  });
  return (
    <ConfirmationSheet
      id={RejectedCallsSheetsIds.CONFIRMATION_MODAL}
      topic={topic}
      labels={data?.labels}
      isSending={isSending}
      onYes={send}
      onOpen={onOpen}
      onClose={onClose}
      setToastMessagesFuncs={setToastMessagesFuncs}
    />
  );
}
