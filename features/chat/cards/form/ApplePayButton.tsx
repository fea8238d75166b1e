/*
 * Draws an Apple Pay button that asks for authorization of the amount due and hands the payment to
 * its caller, which decides what to do with it. A failed attempt shows an alert under the button.
 */
import { useSend } from "@quarvel/core/sending";
import { CustomButton } from "@quarvel/features/chat/bubbles";
import type { PaymentDue } from "@quarvel/features/chat/wire";
import { type ApplePayData, authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { ChatText } from "../pieces";
import { text } from "../texts";

interface ApplePayButtonProps {
  due: PaymentDue;
  disabled: boolean;
  onAuthorized: (payment: ApplePayData) => void;
}

export function ApplePayButton({
  due: { Amount = "", merchantId },
  disabled,
  onAuthorized,
}: ApplePayButtonProps) {
  // An empty result is passed over: onAuthorized runs only with an actual payment in hand.
  const { send, state } = useSend(
    () => authorizeApplePay({ serviceName: "Quarvel", amount: { amountDue: Amount } }, merchantId),
    { onSent: (payment) => payment && onAuthorized(payment) },
  );
  return (
    <>
      <CustomButton buttonText={text("chatCards.applePay")} disabled={disabled} onPress={() => void send()} />
      {state === "failed" && <ChatText role="alert" text={text("chatCards.notSent")} tone="errorColor" />}
    </>
  );
}
