import { getAppDispatch } from "@quarvel/core/store";
import { centsToDecimal, toCents } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import type { OneClickLabels } from "@quarvel/features/payments/model";
import { paymentNoticeWords, showPaymentToast } from "@quarvel/features/payments/parts";
import { paymentNotice } from "@quarvel/features/payments/state";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { labelsOf } from "../labels";
import { type Receipt, setIsVisible } from "../state";
import { errorGroupOf } from "./paymentErrors";
import type { PaymentOutcome } from "./paymentOutcome";

const DETAILS_TOAST_SECONDS = 10;

const amountOf = ({ amount }: Receipt) => centsToDecimal(toCents(amount) ?? 0);

export function showPaymentDetailsToast(receipt: Receipt): void {
  const label = labelsOf(receipt.labels);
  // On the next screen it would cover the buttons at the foot.
  showToastOfPage({
    title: label("successYouPaid", amountOf(receipt)),
    iconType: ToastIconType.SUCCESS,
    showCloseButton: true,
    linkText: label("successYouPaidCtaTitle"),
    onLinkPress: () => getAppDispatch()(setIsVisible(true)),
    actionPosition: RetryPositions.RIGHT_ALIGNED,
    toastCustomTimeout: DETAILS_TOAST_SECONDS,
  });
}

export function showPaymentArrangementToast(receipt: Receipt): void {
  showToast({
    title: labelsOf(receipt.labels)(
      "yourPaymentIsScheduled",
      amountOf(receipt),
      formatDay(receipt.day, "MMM DD"),
    ),
    iconType: ToastIconType.SUCCESS,
    showCloseButton: false,
    toastCustomTimeout: 5,
  });
}

/** For whoever has followed a link meanwhile, and would take the payment for made. Its page says more. */
export function showMissedPaymentToast(
  outcome: PaymentOutcome,
  accountNumber: string,
  labels: OneClickLabels | undefined,
): void {
  const notice = paymentNotice(accountNumber);
  if (outcome.kind === "unknown" && notice)
    showPaymentToast("warning", { title: paymentNoticeWords(notice).title });
  if (outcome.kind === "refused")
    showPaymentToast("error", {
      title: labelsOf(labels)(errorGroupOf(outcome.code)?.title ?? "modalErrorTitle"),
      ...outcome.reason,
    });
}
