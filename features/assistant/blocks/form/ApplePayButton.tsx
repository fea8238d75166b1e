import { useSend } from "@quarvel/core/sending";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { applePay } from "@quarvel/platform/apple-pay";
import { Button } from "@quarvel/ui/design-system/button";
import { useEffect, useState } from "react";
import { useSubmission } from "../answer/useSubmission";
import type { ApplePayRecord } from "../records";
import { text } from "../texts";

/** Drawn only on a device that has the wallet. A sheet that is closed or fails leaves the button as it was. */
export function ApplePayButton({ transcript }: { transcript: ApplePayRecord }) {
  const { producttype, BanDetermined, Amount, feeamountdollar, merchantId, step } = transcript;
  const { submit, state } = useSubmission(transcript);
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
        const formData = { applepay, accountNumber: BanDetermined, amountDue };
        if (applepay) void submit(label, { step, type: "ApplePay", formData });
      },
    },
  );

  if (!hasWallet) return null;
  return (
    <Button
      variant="secondary"
      label={label}
      showSpinner={authorization.isSending || state === "sending"}
      disabled={state === "sent" || state === "closed"}
      onPress={() => authorization.send()}
    />
  );
}
