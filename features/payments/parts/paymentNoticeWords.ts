import { formatMoney } from "@quarvel/core/utils/pure";
import type { PaymentNotice } from "@quarvel/features/payments/state";
import { text } from "./texts";

/** "$50.00 and $41.12". Nothing where a payment has named no amount. */
function amountsOf({ payments }: PaymentNotice): string {
  const amounts = payments.map(({ amount }) => formatMoney(amount));
  if (!amounts.every(Boolean)) return "";
  return amounts.reduce((first, last) => text("paymentParts.sent.and", { first, last }));
}

/** Beside a refusal, which speaks of its own payment alone. */
export function mayBePaidWords(notice: PaymentNotice): string {
  const amount = amountsOf(notice);
  return amount ? text("paymentParts.sent.mayBePaid", { amount }) : text("paymentParts.sent.mayBePaidPlain");
}

/** What a notice says, wherever somebody offers to pay. */
export function paymentNoticeWords(notice: PaymentNotice): { title?: string; text: string } {
  const { kind, payments } = notice;
  const amount = amountsOf(notice);
  const said = kind === "made" && payments.some(({ day }) => day) ? "madeOrScheduled" : kind;
  return {
    title: kind === "unknown" ? text("paymentParts.sent.unknownTitle") : undefined,
    text: amount ? text(`paymentParts.sent.${said}`, { amount }) : text(`paymentParts.sent.${kind}Plain`),
  };
}
