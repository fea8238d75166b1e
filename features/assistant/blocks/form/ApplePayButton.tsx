import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import type { ApplePayOffer } from "@quarvel/features/dialog";
import { authorizeApplePay, useHasApplePay } from "@quarvel/features/payments/apple-pay";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { text } from "../texts";

interface ApplePayButtonProps {
  due: PaymentDue;
  offer: ApplePayOffer;
  disabled: boolean;
  /** Sends the words for the customer's bubble, and what the service needs to book the payment. */
  onAuthorized: (words: string, formData: object) => Promise<void>;
}

/** Drawn only on a device that has the wallet. A sheet that is closed or fails leaves the button as it was. */
export function ApplePayButton({ due, offer, disabled, onAuthorized }: ApplePayButtonProps) {
  const { producttype, BanDetermined: accountNumber, merchantId } = due;
  const { amount: amountDue, hint } = offer;
  const label = text("assistantBlocks.payWithApplePay");
  const hasApplePay = useHasApplePay();

  const payment = useSend(async (): Promise<ServiceResult<unknown>> => {
    const order = { serviceName: producttype, amount: { amountDue } };
    const [error, applepay] = await authorizeApplePay(order, merchantId);
    if (error) return [error, undefined];
    // The row may be gone by now, but the customer has read "Done".
    if (applepay) await onAuthorized(label, { applepay, accountNumber, amountDue });
    return [undefined, undefined];
  });

  if (!hasApplePay) return null;
  if (hint && !payment.isSending) return <Text styleName="bodySmRegular" text={hint} />;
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
