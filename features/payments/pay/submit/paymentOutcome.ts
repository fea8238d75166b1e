import { HttpError, mayHaveArrived, NotConfirmed, NotSent } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  NOT_PAID,
  type PaymentAnswer,
  PaymentStatusResponseCode,
  PaymentSuccessStatus,
  statusWord,
} from "@quarvel/features/payments/model";
import { PaymentRefusal, refusalIn } from "@quarvel/features/payments/service";
import { failureWords, type Reason } from "@quarvel/frame/failure-words";
import { errorGroupOf } from "./paymentErrors";

export type PaymentOutcome =
  | { kind: "accepted"; answer: PaymentAnswer }
  /** The customer closed the wallet's sheet; nothing was sent. */
  | { kind: "cancelled" }
  /** Nothing was sent, because the phone was offline. */
  | { kind: "unsent" }
  /** No money has moved, for certain. There is a reason where the code explains nothing. */
  | { kind: "refused"; code?: string; reason?: Reason }
  /** The payment may have been booked: sending it again could charge twice. */
  | { kind: "unknown" };

/** Taken at once, whichever day it was meant for. */
export const isPosted = ({ paymentStatus }: PaymentAnswer): boolean =>
  statusWord(paymentStatus) === PaymentSuccessStatus.POSTED;

/** A payment is accepted or refused only where the back end says so: an answer that says neither has failed, too. */
export function judged(result: ServiceResult<PaymentAnswer>): ServiceResult<PaymentAnswer> {
  const [error, answer] = result;
  if (error) return result;
  const status = statusWord(answer.paymentStatus);
  if (NOT_PAID.includes(status)) return [new PaymentRefusal({}), undefined];
  const isAccepted =
    isPosted(answer) ||
    answer.billingInfoAmountPaid !== undefined ||
    Object.values(PaymentStatusResponseCode).some((code) => code === answer.responseCode);
  return isAccepted && status !== "ERROR" ? result : [new NotConfirmed(), undefined];
}

export function outcomeOf([error, answer]: ServiceResult<PaymentAnswer>): PaymentOutcome {
  if (!error) return { kind: "accepted", answer };
  if (error instanceof NotSent) return { kind: "unsent" };
  if (mayHaveArrived(error)) return { kind: "unknown" };
  const code = codeOf(error);
  return { kind: "refused", code, reason: errorGroupOf(code) ? undefined : failureWords("refused", error) };
}

function codeOf(error: Error): string | undefined {
  if (error instanceof PaymentRefusal) return error.message || undefined;
  return error instanceof HttpError ? refusalIn(error.error)?.errorId : undefined;
}
