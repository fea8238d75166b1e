import { type PaymentNotice, useFormPayment } from "@quarvel/features/payments/state";
import { type PaymentForm, useEarlierPayments } from "./EarlierPayments";

interface BotPayment {
  earlierPayments: PaymentNotice | undefined;
  /** Its answer was lost, and it has turned out since that the payment was made. */
  isPaid: boolean;
  canPay: boolean;
  canCancel: boolean;
}

/** What has become of the money that a bot's form has sent, and what can be done with the form now. */
export function useBotPayment(formId: string, form: PaymentForm): BotPayment {
  const earlierPayments = useEarlierPayments(form);
  const ownPayment = useFormPayment(formId);
  return {
    earlierPayments,
    isPaid: ownPayment === "made" && !form.isSending,
    canPay: earlierPayments?.kind !== "underWay",
    // To whoever cancels, the bot says that nothing was paid.
    canCancel: !ownPayment && earlierPayments?.kind !== "unknown",
  };
}
