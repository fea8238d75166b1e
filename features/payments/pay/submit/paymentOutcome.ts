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

export type PaymentOutcome =
  | { kind: "accepted"; answer: PaymentAnswer }
  /** The customer closed the wallet's sheet; nothing was sent. */
  | { kind: "cancelled" }
  /** Nothing was sent, because the phone was offline. */
  | { kind: "unsent" }
  /** No money has moved, for certain. */
  | { kind: "refused"; code?: string }
  /** The payment may have been booked: sending it again could charge twice. */
  | { kind: "unknown" };

/** A payment is accepted or refused only where the back end says so: an answer that says neither has failed, too. */
export function judged(result: ServiceResult<PaymentAnswer>): ServiceResult<PaymentAnswer> {
  const [error, answer] = result;
  if (error) return result;
  const status = statusWord(answer.paymentStatus);
  if (NOT_PAID.includes(status)) return [new PaymentRefusal({}), undefined];
  const isAccepted =
    status === PaymentSuccessStatus.POSTED ||
    answer.billingInfoAmountPaid !== undefined ||
    Object.values(PaymentStatusResponseCode).some((code) => code === answer.responseCode);
  return isAccepted && status !== "ERROR" ? result : [new NotConfirmed(), undefined];
}

export function outcomeOf([error, answer]: ServiceResult<PaymentAnswer>): PaymentOutcome {
  if (!error) return { kind: "accepted", answer };
  if (error instanceof NotSent) return { kind: "unsent" };
  if (error instanceof PaymentRefusal) return { kind: "refused", code: error.message || undefined };
  if (mayHaveArrived(error)) return { kind: "unknown" };

  return { kind: "refused", code: error instanceof HttpError ? refusalIn(error.error)?.errorId : undefined };
}
