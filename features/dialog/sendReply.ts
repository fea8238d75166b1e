import { failureFate, mayHaveArrived } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { beginPayment } from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

/** What a form pays, as far as it is known. */
export interface DialogPayment {
  /** The same however often the form is edited. */
  formId?: string;
  accountNumber?: string;
  amount?: string;
  /** What the carrier asked for as the form came, whatever was typed since. */
  amountAsked?: string;
}

interface Reply<Answer> {
  messageID: string;
  /** Absent for what pays nothing. */
  payment?: DialogPayment;
  send: () => Promise<ServiceResult<Answer>>;
  /** What the service says that it has changed. */
  refreshOf: (answer: Answer) => unknown;
}

export const tellsOfPayment = (refresh: unknown) => refresh === UpdateTriggers.BILL_PAY_STATUS_CHANGED;

/** The other pages show what was said to have changed in a chat. */
export function announceReply(refresh: unknown): void {
  realTimeUpdateService.noteChange();
  if (refresh && typeof refresh === "string") void realTimeUpdateService.invokeRefresh(refresh);
}

/** Sends a reply to a bot. Every other way to pay knows of what it pays, and the other pages of what it has changed. */
export async function sendReply<Answer>(reply: Reply<Answer>): Promise<ServiceResult<Answer>> {
  const { messageID, payment, send, refreshOf } = reply;
  const endPayment = payment && beginPayment({ id: messageID, ...payment });
  const result = await send();
  const [error, answer] = result;
  const refresh = error ? undefined : refreshOf(answer);
  const isPaid = tellsOfPayment(refresh);
  endPayment?.(error ? failureFate(error) : isPaid ? "made" : "answered");
  // What has become of a payment is announced with its end.
  const isAnnounced = payment && (isPaid || !refresh);
  if (!isAnnounced && (!error || mayHaveArrived(error))) announceReply(refresh);
  return result;
}
