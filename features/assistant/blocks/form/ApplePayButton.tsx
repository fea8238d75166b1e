import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import type { DialogPayment } from "@quarvel/features/dialog";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { applePay } from "@quarvel/platform/apple-pay";
import { Button } from "@quarvel/ui/design-system/button";
import { useEffect, useState } from "react";
import { text } from "../texts";

interface ApplePayButtonProps {
  due: PaymentDue;
  disabled: boolean;
  /** Sends the words for the customer's bubble, and what the service needs to book the payment. */
  onAuthorized: (words: string, formData: object, payment: DialogPayment) => Promise<void>;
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
  const payment = useSend(async (): Promise<ServiceResult<unknown>> => {
    const order = { serviceName: producttype, amount: { amountDue } };
    const [error, applepay] = await authorizeApplePay(order, merchantId);
    if (error) return [error, undefined];
    const accountNumber = BanDetermined;
    // The row may be gone by now, but the customer has read "Done".
    if (applepay)
      await onAuthorized(label, { applepay, accountNumber, amountDue }, { accountNumber, amount: amountDue });
    return [undefined, undefined];
  });

  if (!hasWallet) return null;
  return (
    <Button
      variant="secondary"
      label={label}
      showSpinner={payment.isSending}
      disabled={disabled}
      onPress={() => payment.send()}
    />
  );
}
