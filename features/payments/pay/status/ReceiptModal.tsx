/*
 * Lays the receipt out as rows of the payment details modal. Whether it shows is up to the flag in
 * the store, and closing clears that flag alone. The receipt stays where it is, so setting the
 * flag again shows the same payment.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { formatMoney } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import { formatPaymentMethod } from "@quarvel/features/payments/methods";
import { ServiceIcons } from "@quarvel/features/payments/model";
import {
  accountLanderPaymentDetailsModalTestIdPrefix,
  PaymentDetailsModal,
  PaymentMethodImages,
} from "@quarvel/features/payments/parts";
import { labelsOf } from "../labels";
import { makePaymentIsVisibleSelector, type Receipt, setIsVisible } from "../state";

export default function ReceiptModal({ receipt }: { receipt: Receipt }) {
  const dispatch = useAppDispatch();
  const label = labelsOf(receipt.labels);
  const { account, method } = receipt;
  // The selector inside the prop is a hook like any other: it must run on every render, so no
  // early return may come before it. Points and confirmation number can be absent from a receipt,
  // yet their rows are handed over all the same.
  return (
    <PaymentDetailsModal
      isVisible={useAppSelector(makePaymentIsVisibleSelector)}
      onClose={() => dispatch(setIsVisible(false))}
      testIdPrefix={accountLanderPaymentDetailsModalTestIdPrefix}
      amount={receipt.amount}
      status={label("posted")}
      statusIcon={ServiceIcons.CHECK_CIRCLE}
      rows={[
        { label: label("account"), primaryValue: account.serviceName, secondaryValue: account.accountNumber },
        { label: label("paymentDate"), primaryValue: formatDay(receipt.day, "ll"), hasDivider: true },
        {
          label: label("paymentMethod"),
          primaryValue: formatPaymentMethod(method),
          icon: <PaymentMethodImages icon={method.methodIcon} />,
          hasDivider: true,
        },
        { label: label("rewardPoints"), primaryValue: formatMoney(receipt.pointsAmount), hasDivider: true },
        { label: label("confirmation"), primaryValue: receipt.confirmationNumber, hasDivider: true },
      ]}
    />
  );
}
