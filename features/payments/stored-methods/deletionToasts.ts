import { featureFlagsManager } from "@quarvel/core/flags";
import { mayHaveArrived, type Refusal, refusalRecordOf } from "@quarvel/core/network";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { failureWords } from "@quarvel/frame/failure-words";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import type { Label } from "./storedMethods";

const RETRY_TOAST_SECONDS = 10;

const isNewerLook = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");

export function undoToast(label: Label, undoMs: number, undo: () => void) {
  const toast = { showCloseButton: false, toastCustomTimeout: undoMs / TimeInMs.SECOND };
  if (isNewerLook()) {
    const text = label("toasts.paymentMethodDeletedToastZidarudu.title");
    const linkText = label("toasts.paymentMethodDeletedToastZidarudu.ctaTitle");
    return {
      ...toast,
      text,
      iconType: ToastIconType.SUCCESS,
      linkText,
      onLinkPress: undo,
      showChevron: true,
    };
  }
  return {
    ...toast,
    text: label("editPaymentMethodDeleteMethodToastMessage"),
    iconType: ToastIconType.DELETE,
    action: undo,
    actionButtonLabel: label("undoLabel"),
    actionPosition: RetryPositions.RIGHT_ALIGNED,
  };
}

/** The back end's own words, or ours where nobody knows what became of the deletion. */
function reasonOf(error: Error, label: Label): Refusal {
  const said = refusalRecordOf(error);
  if (said.errorTitle || said.errorMessage) return said;
  if (!mayHaveArrived(error)) return { errorMessage: failureWords("refused", error)?.text };
  return { errorTitle: label("deletionUnknownTitle"), errorMessage: label("deletionUnknownText") };
}

export function showRetry(label: Label, error: Error, retry: () => void): void {
  const isNewer = isNewerLook();
  const title = label(
    isNewer ? "toasts.weCouldntDeleteYourPaymentMethodToastZidarudu.title" : "errorToastTitle",
  );
  showPaymentToast("warning", {
    title: reasonOf(error, label).errorTitle ?? title,
    text: label("warningDeleteToastMessage"),
    linkText: label(
      isNewer ? "toasts.weCouldntDeleteYourPaymentMethodToastZidarudu.ctaTitle" : "tryAgainLabel",
    ),
    onLinkPress: retry,
    showChevron: true,
    showCloseButton: false,
    toastCustomTimeout: RETRY_TOAST_SECONDS,
  });
}

export function showFinalError(label: Label, error: Error): void {
  const reason = reasonOf(error, label);
  const title = label(
    isNewerLook() ? "toasts.havingTroubleDeletingPaymentNowToastZidarudu.title" : "errorToastTitle",
  );
  showPaymentToast("error", {
    title: reason.errorTitle || title,
    text: reason.errorMessage || label("errorToastMessageDelete"),
  });
}
