import { mayHaveArrived } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { keepForNextStart, setUnconfirmedAmount, unconfirmedAmounts } from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

/** What a form pays, as far as it is known. */
export interface DialogPayment {
  accountNumber?: string;
  amount?: string;
}

interface Reply {
  messageID?: string;
  payment?: DialogPayment;
  error?: Error;
  /** What the service says that it has changed. */
  refresh?: unknown;
}

/** By message, the account of a payment that got no answer. */
const openPayments = sessionValue(() => new Map<string, string>());

/** Keeps what may still be charged, and forgets it once the last such payment was answered. */
function notePayment(messageID: string, { accountNumber, amount }: DialogPayment, error?: Error): void {
  if (!accountNumber) return;
  const open = openPayments.value;
  if (error && amount && mayHaveArrived(error)) {
    open.set(messageID, accountNumber);
    setUnconfirmedAmount(accountNumber, amount);
  } else {
    const isSettled = !error && open.delete(messageID) && ![...open.values()].includes(accountNumber);
    setUnconfirmedAmount(accountNumber, isSettled ? undefined : unconfirmedAmounts.value[accountNumber]);
  }
}

/** For a form that is about to be sent: whoever closes the app before its answer isn't offered the same payment again. */
export function keepPayment({ accountNumber, amount }: DialogPayment = {}): void {
  if (accountNumber && amount) keepForNextStart(accountNumber, amount);
}

/** The other pages show what a reply in a chat has paid or changed, or may have without an answer. */
export function announceReply({ messageID = "", payment, error, refresh }: Reply): void {
  if (payment) notePayment(messageID, payment, error);
  if (error && !mayHaveArrived(error)) return;
  const triggers = new Set([refresh, payment && UpdateTriggers.BILL_PAY_STATUS_CHANGED]);
  realTimeUpdateService.noteChange();
  for (const trigger of triggers)
    if (trigger && typeof trigger === "string") void realTimeUpdateService.invokeRefresh(trigger);
}
