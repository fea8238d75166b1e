/*
 * Draws a notice of payments that were just made and that the bill may not count yet. The hook
 * picks the payments by the amount that the bill asks for now, and those the card already tells of
 * are dropped.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { scheduledPaymentOf } from "@quarvel/features/payments/model";
import { paymentNoticeWords } from "@quarvel/features/payments/parts";
import { useUncountedPayments } from "@quarvel/features/payments/state";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { mayOwe } from "./services";

/** Where a bill still asks for what was paid moments ago, as balances lag behind their payments. */
export function JustPaid({ service }: { service: BillService }) {
  const { accountNumber, amount } = service;
  // Without a debt no amount is handed over, so a credit of the same figure can't pass for the
  // bill that was paid.
  const notice = useUncountedPayments(accountNumber, mayOwe(service) ? amount?.amountDue : undefined);
  const isScheduleTold = scheduledPaymentOf(service)?.amount !== undefined;
  // A payment with a day is a scheduled one. It drops out once the service names a scheduled
  // amount, or the card would tell of it twice.
  const payments = notice?.payments.filter(({ day }) => !day || !isScheduleTold);
  if (!payments?.length) return null;
  const { text } = paymentNoticeWords({ kind: "made", payments });
  return <InlineMessage showBackplate preset="informative" message={text} />;
}
