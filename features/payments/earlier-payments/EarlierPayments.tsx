import { featureFlagsManager } from "@quarvel/core/flags";
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { paymentNoticeWords } from "@quarvel/features/payments/parts";
import { type PaymentNotice, usePaymentNotice } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { text } from "./texts";

export interface PaymentForm {
  /** Absent for what pays nothing. */
  payment?: { accountNumber?: string; amountAsked?: string };
  /** When the amount was asked for that it offers. */
  askedAt?: number;
  /** It shows its own payment by itself. */
  isSending: boolean;
}

/** What a form in a chat has to say before it takes money: that this was paid in any other way, or may have been. */
export function useEarlierPayments({ payment, askedAt, isSending }: PaymentForm): PaymentNotice | undefined {
  const { accountNumber, amountAsked } = payment ?? {};
  const notice = usePaymentNotice(accountNumber, { since: askedAt, amountAsked });
  return payment && !isSending ? notice : undefined;
}

interface EarlierPaymentsProps {
  notice: PaymentNotice | undefined;
  /** For a window that would hide the history. */
  onLeave?: () => void;
}

export function EarlierPayments({ notice, onLeave }: EarlierPaymentsProps) {
  if (!notice) return null;

  function openHistory() {
    const accountNumber =
      notice?.payments.find((payment) => payment.accountNumber)?.accountNumber ??
      loginModule.getLoggedInBan();
    const isClassic = !featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");
    onLeave?.();
    void openPaymentHistory({ accountNumber, isClassic });
  }

  const words = paymentNoticeWords(notice);
  return (
    <InlineMessage
      isSpoken
      preset={notice.kind === "unknown" ? "warning" : "informative"}
      showBackplate
      header={words.title}
      message={words.text}
      link={
        notice.kind === "unknown"
          ? { text: text("earlierPayments.seeHistory"), onPress: openHistory }
          : undefined
      }
    />
  );
}
