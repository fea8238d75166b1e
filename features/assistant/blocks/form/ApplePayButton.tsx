import { useSend } from "@quarvel/core/sending";
import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { applePay } from "@quarvel/platform/apple-pay";
import { Button } from "@quarvel/ui/design-system/button";
import { useEffect, useState } from "react";
import { text } from "../texts";

interface ApplePayButtonProps {
  due: PaymentDue;
  disabled: boolean;
  /** Told the words for the customer's bubble, and what the service needs to book the payment. */
  onAuthorized: (words: string, formData: object) => void;
}

/** Drawn only on a device that has the wallet. A sheet that is closed or fails leaves the button as it was. */
export function ApplePayButton({ due, disabled, onAuthorized }: ApplePayButtonProps) {
  const { producttype, BanDetermined, Amount, feeamountdollar, merchantId } = due;
  const label = text("assistantBlocks.payWithApplePay");

  const [hasWallet, setHasWallet] = useState(false);
  useEffect(() => {
    applePay.canMakePayments().then(setHasWallet, () => setHasWallet(false));
  }, []);

  const amountDue = Amount || feeamountdollar || "";
  const authorization = useSend(
    () => authorizeApplePay({ serviceName: producttype, amount: { amountDue } }, merchantId),
    {
      onSent(applepay) {
        if (applepay) onAuthorized(label, { applepay, accountNumber: BanDetermined, amountDue });
      },
    },
  );

  if (!hasWallet) return null;
  return (
    <Button
      variant="secondary"
      label={label}
      showSpinner={authorization.isSending}
      disabled={disabled}
      onPress={() => authorization.send()}
    />
  );
}
