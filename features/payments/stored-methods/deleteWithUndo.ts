import { featureFlagsManager } from "@quarvel/core/flags";
import { sessionTimeout } from "@quarvel/core/session";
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
import { changeStoredMethods, type Label } from "./storedMethods";

/** The row folds away first. */
const TOAST_DELAY_MS = 800;
const UNDO_MS = 5000;

interface Deletion {
  accountNumber: string;
  paymentMethodId: string;
  label: Label;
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
 * Hides a method at once, and deletes it when the time for an undo is over: nothing brings a deleted one back.
 * That time is ours and not the toast's, so neither leaving the page nor another toast changes it.
 */
export function deleteWithUndo(deletion: Deletion): void {
  if (!hide(deletion)) return;
  let isOffered = false;

  const cancel = sessionTimeout(() => {
    if (isOffered) showToast({ show: false });
    void send(deletion, 1);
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

async function send(deletion: Deletion, attempt: number): Promise<void> {
  const { accountNumber, paymentMethodId, label } = deletion;
  const [error] = await deletePaymentMethodData({ selectedAcct: accountNumber, paymentMethodId });
  reportDeletion(label("deleteLabel"), error);
  if (!error) {
    changeStoredMethods(accountNumber, ({ paymentMethods }) => ({
      paymentMethods: paymentMethods.filter((method) => method.paymentMethodId !== paymentMethodId),
    }));
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  }
  stopHiding(deletion);

  if (error instanceof PaymentRefusal) showFinalError(label, error.error);
  else if (error && attempt >= retryNumber) showFinalError(label);
  else if (error) offerRetry(label, () => hide(deletion) && send(deletion, attempt + 1));
}

function offerRetry(label: Label, retry: () => void): void {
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
    toastCustomTimeout: retryTimeout / 1000,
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
