import { featureFlagsManager } from "@quarvel/core/flags";
import { mayHaveArrived } from "@quarvel/core/network";
import { holdBack, sessionTimeout, sessionValue } from "@quarvel/core/session";
import { retryNumber, retryTimeout } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import {
  deletePaymentMethodData,
  leavingMethodIds,
  PaymentRefusal,
} from "@quarvel/features/payments/service";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { reportDeletion, reportStoredMethodsPage } from "./analytics";
import { changeStoredMethods, type Label, reloadStoredMethods } from "./storedMethods";

/** The row folds away first. */
const TOAST_DELAY_MS = 800;
const UNDO_MS = 5000;
const RETRY_TOAST_SECONDS = 10;

interface Deletion {
  accountNumber: string;
  paymentMethodId: string;
  label: Label;
}

/** Of all deletions since the list was opened or one succeeded. Not the page's own: a deletion outlives it. */
const currentFailedTries = sessionValue(() => 0);

export function resetFailedTries(): void {
  currentFailedTries.value = 0;
}

const isNewerLook = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");

function hide({ paymentMethodId }: Deletion): boolean {
  if (leavingMethodIds.value.includes(paymentMethodId)) return false;
  leavingMethodIds.value = [...leavingMethodIds.value, paymentMethodId];
  return true;
}

function stopHiding({ paymentMethodId }: Deletion): void {
  leavingMethodIds.value = leavingMethodIds.value.filter((id) => id !== paymentMethodId);
}

/**
 * Hides a method at once, and deletes it when the time for an undo is over, or at a sign-out before: nothing brings a
 * deleted one back.
 * That time is ours and not the toast's, so neither leaving the page nor another toast changes it.
 */
export function deleteWithUndo(deletion: Deletion): void {
  if (!hide(deletion)) return;
  let isOffered = false;

  const cancel = holdBack(() => {
    if (isOffered) showToast({ show: false });
    return send(deletion);
  }, TOAST_DELAY_MS + UNDO_MS);

  sessionTimeout(() => {
    isOffered = true;
    showToast({
      ...undoToast(deletion.label, () => {
        cancel();
        stopHiding(deletion);
      }),
      onGone: () => {
        isOffered = false;
      },
    });
  }, TOAST_DELAY_MS);
  reportStoredMethodsPage();
}

function undoToast(label: Label, undo: () => void) {
  const toast = { showCloseButton: false, toastCustomTimeout: UNDO_MS / 1000 };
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

async function send(deletion: Deletion): Promise<void> {
  const { accountNumber, paymentMethodId, label } = deletion;
  const [error] = await deletePaymentMethodData({ selectedAcct: accountNumber, paymentMethodId });
  reportDeletion(label("deleteLabel"), error);
  if (!error) {
    resetFailedTries();
    changeStoredMethods(accountNumber, ({ paymentMethods }) => ({
      paymentMethods: paymentMethods.filter((method) => method.paymentMethodId !== paymentMethodId),
    }));
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  } else if (mayHaveArrived(error)) void reloadStoredMethods(accountNumber);
  stopHiding(deletion);
  if (error) tellFailure(deletion, error);
}

function tellFailure(deletion: Deletion, error: Error): void {
  const refusal = error instanceof PaymentRefusal ? error.error : undefined;
  if (!refusal) currentFailedTries.value += 1;
  // After a refusal, another try would only be refused again.
  if (refusal || currentFailedTries.value >= retryNumber) showFinalError(deletion.label, refusal);
  else offerRetry(deletion);
}

/** The row goes again at the press; the request waits until the back end has had its pause. */
function offerRetry(deletion: Deletion): void {
  const { label } = deletion;
  const pause = new Promise<void>((resolve) => sessionTimeout(resolve, retryTimeout));
  const retry = () => hide(deletion) && pause.then(() => send(deletion));
  const isNewer = isNewerLook();
  showPaymentToast("warning", {
    title: label(isNewer ? "toasts.weCouldntDeleteYourPaymentMethodToastZidarudu.title" : "errorToastTitle"),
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

function showFinalError(label: Label, reason?: PaymentRefusal["error"]): void {
  const title = label(
    isNewerLook() ? "toasts.havingTroubleDeletingPaymentNowToastZidarudu.title" : "errorToastTitle",
  );
  showPaymentToast("error", {
    title: reason?.errorTitle || title,
    text: reason?.errorMessage || label("errorToastMessageDelete"),
  });
}
