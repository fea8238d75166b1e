import { paymentNoticeWords } from "@quarvel/features/payments/parts";
import { type PaymentNotice, usePaymentNotice } from "@quarvel/features/payments/state";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { View } from "react-native";

interface PaymentForm {
  /** Absent for what pays nothing. */
  payment?: { accountNumber?: string };
  /** When the amount was asked for that it offers. */
  askedAt?: number;
  /** It shows its own payment by itself. */
  isSending: boolean;
}

/** What a form in a chat has to say before it takes money: that this was paid in any other way, or may have been. */
export function useEarlierPayments({ payment, askedAt, isSending }: PaymentForm): PaymentNotice | undefined {
  const notice = usePaymentNotice(payment?.accountNumber, { since: askedAt });
  return payment && !isSending ? notice : undefined;
}

export function EarlierPayments({ notice }: { notice: PaymentNotice | undefined }) {
  if (!notice) return null;
  const { title, text } = paymentNoticeWords(notice);
  return (
    <View role="alert">
      <InlineMessage
        preset={notice.kind === "unknown" ? "warning" : "informative"}
        showBackplate
        header={title}
        message={text}
      />
    </View>
  );
}
