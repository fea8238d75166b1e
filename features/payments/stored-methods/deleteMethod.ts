import { deviceConfig } from "@quarvel/core/config";
import { failureFate, isNotSent } from "@quarvel/core/network";
import { oneAtATime, sendOrLook } from "@quarvel/core/sending";
import { holdBack, sessionDelay, sessionTimeout, sessionValue } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import {
  isEnrolledIn,
  type PaymentProfile,
  retryNumber,
  retryTimeout,
} from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import {
  deletePaymentMethodData,
  getManageAutoPayData,
  getPaymentMethodsData,
  keepMethods,
  leavingMethodIds,
} from "@quarvel/features/payments/service";
import { autopayOffersSelector } from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { displayMs, showToast } from "@quarvel/ui/library/toast";
import { reportDeletion, reportStoredMethodsPage } from "./analytics";
import { showFinalError, showRetry, undoToast } from "./deletionToasts";
import { changeStoredMethods, type Label, reloadStoredMethods } from "./storedMethods";

/** The row folds away first. */
const TOAST_DELAY_MS = 800;
const UNDO_MS = 5000;
const LONGEST_ASKING_MS = 5000;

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

function hide({ paymentMethodId }: Deletion): boolean {
  if (leavingMethodIds.value.includes(paymentMethodId)) return false;
  leavingMethodIds.value = [...leavingMethodIds.value, paymentMethodId];
  return true;
}

function stopHiding({ paymentMethodId }: Deletion): void {
  leavingMethodIds.value = leavingMethodIds.value.filter((id) => id !== paymentMethodId);
}

/** Deletes a method, unless autopay charges it: the back end would refuse that, and the card come back after a while. */
export const deleteMethod = oneAtATime(
  async (deletion: Deletion): Promise<void> => {
    if (mayPayAutopay(deletion) && (await paysAutopay(deletion))) {
      const [title, text] = [deletion.label("paysAutopayTitle"), deletion.label("paysAutopayText")];
      showPaymentToast("warning", { title, text });
    } else deleteWithUndo(deletion);
  },
  ({ paymentMethodId }) => paymentMethodId,
);

const mayPayAutopay = ({ accountNumber, paymentMethodId }: Deletion): boolean =>
  getAppSelector(autopayOffersSelector(accountNumber)).autoPayMethodId === paymentMethodId;

/** What the list's opener has learnt may be over. Without an answer nobody is kept from deleting a card. */
async function paysAutopay({ accountNumber, paymentMethodId }: Deletion): Promise<boolean> {
  const asked = getManageAutoPayData({ selectedAcct: accountNumber });
  const [, answer] = (await Promise.race([asked, sessionDelay(LONGEST_ASKING_MS)])) ?? [];
  return Boolean(answer && isEnrolledIn(answer) && answer.autoPayMethodId === paymentMethodId);
}

/**
 * Hides a method at once, and deletes it when the time for an undo is over, or before, when the customer signs out or
 * leaves the app: nothing brings a deleted one back.
 * That time is ours and not the toast's, so neither leaving the page nor another toast changes it.
 */
function deleteWithUndo(deletion: Deletion): void {
  if (!hide(deletion)) return;
  let isOffered = false;
  const toast = undoToast(deletion.label, UNDO_MS, () => {
    cancel();
    stopHiding(deletion);
  });
  // Whoever listens is first led to the button.
  const undoMs = displayMs(toast, deviceConfig.isScreenReaderOn) ?? UNDO_MS;

  const cancel = holdBack(() => {
    cancelOffer();
    if (isOffered) showToast({ show: false });
    return send(deletion);
  }, TOAST_DELAY_MS + undoMs);

  const cancelOffer = sessionTimeout(() => {
    isOffered = true;
    showToast({
      ...toast,
      onGone: () => {
        isOffered = false;
      },
    });
  }, TOAST_DELAY_MS);
  reportStoredMethodsPage();
}

async function send(deletion: Deletion): Promise<void> {
  const { accountNumber, paymentMethodId, label } = deletion;
  const thing = `payment method ${accountNumber} ${paymentMethodId}`;
  const isOther = (method: PaymentProfile) => method.paymentMethodId !== paymentMethodId;
  const [error] = await sendOrLook({
    name: { thing, wish: "delete" },
    send: () => deletePaymentMethodData({ selectedAcct: accountNumber, paymentMethodId }),
    // The pages' data lacks what is hidden here.
    look: () => getPaymentMethodsData(accountNumber),
    isMade: ({ paymentMethods }) => paymentMethods?.every(isOther),
  });
  reportDeletion(label("deleteLabel"), error);
  if (!error) {
    resetFailedTries();
    keepMethods(accountNumber, {
      thing,
      isMade: (methods) => methods.every(isOther),
      lay: (methods) => methods.filter(isOther),
      askAgain: () => reloadStoredMethods(accountNumber),
    });
    changeStoredMethods(accountNumber, ({ paymentMethods }) => ({
      paymentMethods: paymentMethods.filter(isOther),
    }));
    void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  } else if (!isNotSent(error)) void reloadStoredMethods(accountNumber);
  stopHiding(deletion);
  if (error) tellFailure(deletion, error);
}

function tellFailure(deletion: Deletion, error: Error): void {
  const isRefused = failureFate(error) === "refused";
  if (!isRefused) currentFailedTries.value += 1;
  // After a refusal, another try would only be refused again.
  if (isRefused || currentFailedTries.value >= retryNumber) showFinalError(deletion.label, error);
  else showRetry(deletion.label, error, retryOf(deletion));
}

/** The row goes again at the press; the request waits until the back end has had its pause. */
function retryOf(deletion: Deletion): () => void {
  const pauseEnds = Date.now() + retryTimeout;
  return () => hide(deletion) && holdBack(() => send(deletion), pauseEnds - Date.now());
}
