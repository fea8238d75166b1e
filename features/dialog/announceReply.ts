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

function markPayment(messageID: string, { accountNumber, amount }: DialogPayment, isOpen: boolean) {
  const open = openPayments.value;
  if (isOpen && accountNumber && amount) {
    open.set(messageID, accountNumber);
    setUnconfirmedAmount(accountNumber, amount);
  } else if (accountNumber && open.delete(messageID) && ![...open.values()].includes(accountNumber))
    setUnconfirmedAmount(accountNumber, undefined);
}

/** For a form that is about to be sent: whoever closes the app before its answer isn't offered the same payment again. */
export function keepPayment({ accountNumber, amount }: DialogPayment = {}): void {
  if (accountNumber && amount) keepForNextStart(accountNumber, amount);
}

/** Now that there is an answer, or that nothing has left, only what is still open counts at the next start. */
function keepOpenPayment({ accountNumber }: DialogPayment = {}): void {
  if (accountNumber) keepForNextStart(accountNumber, unconfirmedAmounts.value[accountNumber]);
}

/** The other pages show what a reply in a chat has paid or changed, or may have without an answer. */
export function announceReply({ messageID = "", payment, error, refresh }: Reply): void {
  const hasArrived = !error || mayHaveArrived(error);
  if (payment && hasArrived) markPayment(messageID, payment, !!error);
  keepOpenPayment(payment);
  if (!hasArrived) return;
  const triggers = new Set([refresh, payment && UpdateTriggers.BILL_PAY_STATUS_CHANGED]);
  realTimeUpdateService.noteChange();
  for (const trigger of triggers)
    if (trigger && typeof trigger === "string") void realTimeUpdateService.invokeRefresh(trigger);
}
