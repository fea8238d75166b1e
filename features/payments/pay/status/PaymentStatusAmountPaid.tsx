/*
 * Draws the money part of a receipt: what was paid, the points in it, and how the account stands
 * afterwards. The state of `account` picks between a skeleton, a message with a retry link and the
 * balance, and even a loaded balance gives way to a notice while it may not count the payment yet.
 * `Balance` takes a scheduled payment off the standing from before it, but for one made at once it
 * goes by the freshly loaded service. `messageOn` then looks for whoever pays the rest: another
 * scheduled payment first, then AutoPay, and failing both it words the plain status.
 */
import { formatCents, formatMoney, Tempo, toCents } from "@quarvel/core/utils/pure";
import { dueDayOf, formatDay } from "@quarvel/features/payments/dates";
import type { BillingService } from "@quarvel/features/payments/model";
import { asksTheSame, useUncountedPayments } from "@quarvel/features/payments/state";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage, type InlineMessagePreset } from "@quarvel/ui/design-system/message";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { standingAfter } from "../amount/amountRules";
import { type Label, type LabelKey, labelsOf } from "../labels";
import type { Receipt } from "../state";
import { paymentStatusRewardsPointsAmountTestId, paymentStatusRewardsPointsTestId } from "../testIds";
import {
  AMOUNT_PAID_STATUS,
  type AmountPaidStatus,
  autopayDayOfRest,
  otherPaymentOf,
  statusOf,
} from "./paidStatus";
import { StatusRow } from "./StatusRow";
import type { AccountAfterPayment } from "./useAccountAfterPayment";

/**
 * Typed over the whole status union, so a status added there doesn't compile until it has a
 * message and a look here.
 */
const MESSAGES: Record<AmountPaidStatus, [LabelKey, InlineMessagePreset]> = {
  [AMOUNT_PAID_STATUS.UNDER_PAST_DUE]: ["underPastDueMessage", "warning"],
  [AMOUNT_PAID_STATUS.REMAINING_BALANCE]: ["remainingBalanceMessage", "informative"],
  [AMOUNT_PAID_STATUS.ACCOUNT_CREDIT]: ["accountCreditMessage", "success"],
  [AMOUNT_PAID_STATUS.BALANCED_ACCOUNT]: ["balancedAccountMessage", "success"],
};

/** What was paid, and what that leaves. */
export function PaymentStatusAmountPaid({
  receipt,
  account,
}: {
  receipt: Receipt;
  account: AccountAfterPayment;
}) {
  const label = labelsOf(receipt.labels);
  const isBalanceOld = useIsBalanceOld(receipt, account);
  return (
    <>
      <StatusRow
        look="strong"
        label={label(receipt.isScheduled ? "amountScheduled" : "amountPaid")}
        value={formatMoney(receipt.amount)}
      />
      <StatusRow
        look="gain"
        label={label("rewardPoints")}
        value={receipt.pointsAmount && `-${formatMoney(receipt.pointsAmount)}`}
        testIDs={{ label: paymentStatusRewardsPointsTestId, value: paymentStatusRewardsPointsAmountTestId }}
      />
      <Hairline />
      {account.state === "loading" && <LoaderSkeletonElement fixedHeight={56} />}
      {account.state === "failed" && (
        <InlineMessage
          preset="warning"
          message={label("balanceNotLoaded")}
          link={{ text: label("retryLabel"), onPress: account.retry }}
        />
      )}
      {account.state === "loaded" &&
        (isBalanceOld ? (
          <InlineMessage preset="informative" message={label("balanceLags")} />
        ) : (
          // A scheduled payment has moved no balance yet: the rest is what was owed before, less this.
          <Balance receipt={receipt} service={receipt.isScheduled ? receipt.account : account.service} />
        ))}
    </>
  );
}

/** Whether the balance that the receipt goes by doesn't hold yet what was paid at once. */
function useIsBalanceOld({ isScheduled, amountAsked, account }: Receipt, now: AccountAfterPayment): boolean {
  // Called ahead of the early return because hooks must run in the same order on every render. For
  // a scheduled receipt only uncounted payments without a `day` make the balance old; dated ones
  // are passed over.
  const uncounted = useUncountedPayments(account.accountNumber, amountAsked);
  // The list also holds the payment that the receipt is for.
  if (isScheduled) return uncounted?.payments.some(({ day }) => !day) ?? false;
  // A payment made at once should have changed what the carrier asks for. If the same amount is
  // asked as before, the answer is taken as not counting it yet.
  return now.state === "loaded" && asksTheSame(amountAsked, now.amountAsked);
}

function Balance({ receipt, service }: { receipt: Receipt; service: BillingService }) {
  const label = labelsOf(receipt.labels);
  // Zero for a payment made at once, because the loaded balance holds it already and taking it off
  // again would count it twice. With 100.00 owed and 40.00 scheduled this is 4000, which leaves
  // 6000. A text that `toCents` can't read counts as 0.
  const pendingCents = receipt.isScheduled ? (toCents(receipt.amount) ?? 0) : 0;
  // Below zero means credit: the row then switches its label and shows the sum without its sign.
  const { balanceCents, pastDueCents } = standingAfter(service, pendingCents);
  return (
    <>
      <StatusRow
        look="strong"
        label={label(balanceCents < 0 ? "accountCredit" : "remainingBalance")}
        value={formatCents(Math.abs(balanceCents))}
        note={pastDueCents > 0 ? label("includesPastDue", formatCents(pastDueCents)) : undefined}
      />
      {/* Nobody is paid up before the money has moved. */}
      {(!receipt.isScheduled || balanceCents > 0) && (
        <InlineMessage {...messageOn(receipt, service, pendingCents, label)} />
      )}
    </>
  );
}

/** Who pays the rest. What is scheduled already is asked of nobody again. */
function messageOn(
  receipt: Receipt,
  service: BillingService,
  pendingCents: number,
  label: Label,
): { message: string; preset: InlineMessagePreset } {
  const { balanceCents } = standingAfter(service, pendingCents);
  // Looked up only while something is still owed; a settled account or one in credit goes straight
  // to the status message.
  const other = balanceCents > 0 ? otherPaymentOf(service) : undefined;
  const told = other && ([formatMoney(other.amount), formatDay(other.day)] as const);
  // The other payment covers the rest in full. With 6000 left, one of 6000 or more ends here,
  // while one of 2000 goes on and is told as a part.
  if (told && other.cents >= balanceCents)
    return { message: label("restIsScheduled", ...told), preset: "informative" };

  // From here on the other payment counts as made too, so 6000 left less its 2000 is judged as
  // 4000, and so is what remains past due.
  const standing = standingAfter(service, pendingCents + (other?.cents ?? 0));
  const { pastDueCents } = standing;
  const autopayDay = balanceCents > 0 && autopayDayOfRest(receipt, service, pastDueCents > 0);
  if (autopayDay) return { message: label("autopayPaysRest", formatDay(autopayDay)), preset: "informative" };

  const [key, preset] = MESSAGES[statusOf(standing)];
  // The one value for whichever label was picked: the late sum if there is one, otherwise the due
  // day, with today in its place when the service has none.
  const open = pastDueCents > 0 ? formatCents(pastDueCents) : formatDay(dueDayOf(service) ?? Tempo.today());
  const part = told ? `${label("partIsScheduled", ...told)} ` : "";
  return { message: part + label(key, open), preset };
}
