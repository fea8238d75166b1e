import { formatCents, formatMoney, Tempo, toCents } from "@quarvel/core/utils/pure";
import { dueDayOf, formatDay } from "@quarvel/features/payments/dates";
import type { BillingService } from "@quarvel/features/payments/model";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage, type InlineMessagePreset } from "@quarvel/ui/design-system/message";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { type Label, type LabelKey, labelsOf } from "../labels";
import type { Receipt } from "../state";
import { paymentStatusRewardsPointsAmountTestId, paymentStatusRewardsPointsTestId } from "../testIds";
import {
  AMOUNT_PAID_STATUS,
  type AmountPaidStatus,
  payerOfRest,
  type RestPayer,
  standingAfter,
} from "./paidStatus";
import { StatusRow } from "./StatusRow";
import type { AccountAfterPayment } from "./useAccountAfterPayment";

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
      {account.state === "loaded" && <Balance receipt={receipt} service={account.service} />}
    </>
  );
}

function Balance({ receipt, service }: { receipt: Receipt; service: BillingService }) {
  const label = labelsOf(receipt.labels);
  const pendingCents = receipt.isScheduled ? (toCents(receipt.amount) ?? 0) : 0;
  const { balanceCents, pastDueCents, status } = standingAfter(service, pendingCents);
  const [message, preset] = MESSAGES[status];
  const payer = balanceCents > 0 && payerOfRest(receipt, service, balanceCents, pastDueCents > 0);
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
        <InlineMessage
          preset={payer ? "informative" : preset}
          message={
            payer
              ? restIsPaid(payer, label)
              : label(
                  message,
                  pastDueCents > 0
                    ? formatCents(pastDueCents)
                    : formatDay(dueDayOf(service) ?? Tempo.today()),
                )
          }
        />
      )}
    </>
  );
}

const restIsPaid = (payer: RestPayer, label: Label): string =>
  payer.by === "payment"
    ? label("restIsScheduled", formatMoney(payer.amount), formatDay(payer.day))
    : label("autopayPaysRest", formatDay(payer.day));
