/*
 * Turns one payment into what the details show: labelled rows, the amount, the status text and its
 * icon. The rows are returned by name, with their test ids and wording already attached, so a
 * caller can leave one out or restyle it. The lookup tables above the hook turn codes from the
 * payment into labels and icons, and an unknown code gives undefined rather than an error.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import {
  MethodIcon,
  type PaymentActivity,
  PaymentHistoryMethod,
  SplitPaySourceCode,
} from "@quarvel/features/payments/model";
import { ManagePaymentMethodIconMapper, type PaymentDetailsRow } from "@quarvel/features/payments/parts";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { PaymentHistoryParams } from "./names";
import { detailTestIds } from "./testIds";
import { dayText, getPaymentMethodText, type Label, paymentStatusIcon, statusText } from "./wording";

const SPLIT_TYPES: Record<string, "splitPaymentOneTime" | "splitPaymentRecurring" | undefined> = {
  [SplitPaySourceCode.ONE_TIME]: "splitPaymentOneTime",
  [SplitPaySourceCode.RECURRING]: "splitPaymentRecurring",
};

/**
 * Looked up by two kinds of key: card brands from the detail type, and methods such as ACH or
 * APPLEPAY.
 */
const METHOD_ICONS: Record<string, MethodIcon | undefined> = {
  VISA: MethodIcon.VISA,
  MASTERCARD: MethodIcon.MASTERCARD,
  AMEX: MethodIcon.AMEX,
  ACH: MethodIcon.BANK_ACCOUNT,
  CREDITCARD: MethodIcon.GENERIC_CARD,
  DEBITCARD: MethodIcon.GENERIC_CARD,
  PINDEBITCARD: MethodIcon.GENERIC_CARD,
  GIFTCARD: MethodIcon.GENERIC_CARD,
  APPLEPAY: MethodIcon.APPLE_PAY,
  CLICKTOPAY: MethodIcon.CLICK_TO_PAY,
};

function getPaymentHistoryMethodIcon({ paymentMethod, paymentDetailMethodType = "" }: PaymentActivity) {
  const isGift =
    paymentMethod === PaymentHistoryMethod.GIFTCERTIFICATE || paymentMethod === PaymentHistoryMethod.REWARDS;
  if (isGift) return <MyQuarvelIcons.Gift size={IconSize._MD} />;
  // The detail type is the finer key and goes first. CREDITCARD with VISA gives the Visa icon; ACH
  // with SAVINGS finds nothing under SAVINGS and falls back to the bank account. With neither
  // known, no icon is returned.
  const icon = METHOD_ICONS[paymentDetailMethodType] ?? METHOD_ICONS[paymentMethod];
  return icon && <ManagePaymentMethodIconMapper icon={icon} />;
}

/** All that can be told of one payment. Each generation puts the rows into its own order. */
export function useDetails(payment: PaymentActivity, account: PaymentHistoryParams, label: Label) {
  const showsSplit = useFeatureFlagEnabled("SVC_BP_SPLIT_PAYMENTS");
  // With the flag off, or with a source code that is not in the table, this is undefined, which
  // leaves the splitType and postedVia rows without a value, though still present.
  const splitType = showsSplit ? SPLIT_TYPES[payment.paymentSourceCode ?? ""] : undefined;
  const { headerTitle, accountNumber } = account;
  // With the title Wireless the account row holds Wireless and then 004417285; without a title the
  // number becomes the primary value and no second one follows. An empty title counts as none,
  // owing to the || operator.
  const rows = {
    account: {
      testIDs: detailTestIds.account,
      label: label("paymentDetailsAccountLabel"),
      primaryValue: headerTitle || accountNumber,
      secondaryValue: headerTitle && accountNumber,
    },
    date: {
      testIDs: detailTestIds.date,
      label: label("paymentDetailsPaymentDateLabel"),
      primaryValue: dayText(payment, label("longDayFormat")),
    },
    method: {
      testIDs: detailTestIds.method,
      label: label("paymentDetailsPaymentMethodLabel"),
      primaryValue: getPaymentMethodText(payment, label),
      icon: getPaymentHistoryMethodIcon(payment),
    },
    confirmation: {
      label: label("paymentDetailsConfirmationNumberLabel"),
      primaryValue: payment.confirmationNumber,
    },
    splitType: {
      testIDs: detailTestIds.splitType,
      label: label("splitPaymentTypeLabel"),
      primaryValue: splitType && label(splitType),
    },
    postedVia: {
      testIDs: detailTestIds.postedVia,
      label: label("splitPaymentPostedViaLabel"),
      primaryValue: splitType && getFormattedUSSubscriberPhoneNumber(payment.preAssignedServiceHandle),
    },
  } satisfies Record<string, PaymentDetailsRow>;
  return {
    rows,
    amount: payment.paymentAmount,
    status: statusText(payment, label),
    statusIcon: paymentStatusIcon(payment),
  };
}
