/*
 * Tells the customer about an earlier payment and, if its outcome is unknown, offers ways on. The
 * notice's kind decides the rest: "unknown" brings the warning look, the phone line and the
 * buttons of `WaysOn`, while other kinds get an informative message alone.
 */
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { paymentNoticeWords } from "@quarvel/features/payments/parts";
import type { PaymentNotice } from "@quarvel/features/payments/state";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useLabel } from "../labels";

interface SentPaymentNoticeProps {
  notice: PaymentNotice;
  accountNumber: string;
  serviceName: string;
  phoneNumber?: string;
  isClassic: boolean;
  /**
   * Called once the history has opened, not on the press itself.
   */
  onLookedUp: () => void;
  /**
   * Without it there is no button to pay again, so the caller decides when that is on offer.
   */
  onPayAgain?: () => void;
}

/** Stands in the swipe's place while another payment is under way, or nobody knows whether one has moved the money. */
export function SentPaymentNotice({ notice, ...props }: SentPaymentNoticeProps) {
  const { bottom } = useSafeAreaInsets();
  const isUnknown = notice.kind === "unknown";
  const { title, text } = paymentNoticeWords(notice);
  const label = useLabel();
  // Put on a line of its own within the same message; empty when the outcome is known or there is
  // no number to call.
  const help = isUnknown && props.phoneNumber ? `\n${label("outcomeUnknownPhone", props.phoneNumber)}` : "";

  return (
    <View style={[styles.footer, { paddingBottom: bottom + Space.md }]}>
      <InlineMessage
        isSpoken
        showBackplate
        preset={isUnknown ? "warning" : "informative"}
        header={title}
        message={text + help}
      />
      {isUnknown && <WaysOn {...props} />}
    </View>
  );
}

function WaysOn({
  accountNumber,
  serviceName,
  isClassic,
  onLookedUp,
  onPayAgain,
}: Omit<SentPaymentNoticeProps, "notice">) {
  const label = useLabel();
  const [isLoading, setIsLoading] = useState(false);

  async function openHistory() {
    const page = { accountNumber, headerTitle: serviceName, isClassic, setIsLoading };
    // A falsy result means the customer hasn't seen the history, so it must not count as looked
    // up. The button remains for another try.
    if (await openPaymentHistory(page)) onLookedUp();
  }

  return (
    <>
      <Button label={label("seePaymentHistory")} showSpinner={isLoading} onPress={openHistory} />
      {onPayAgain && <Button variant="frameless" label={label("payAgain")} onPress={onPayAgain} />}
    </>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Space.md, paddingTop: Space.md, paddingHorizontal: Space.lg },
});
