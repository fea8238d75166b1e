import { formatMoney } from "@quarvel/core/utils/pure";
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useLabel } from "../labels";

interface UnknownOutcomeProps {
  accountNumber: string;
  serviceName: string;
  amount: string;
  phoneNumber?: string;
  isClassic: boolean;
  onPayAgain?: () => void;
}

/** Stands in the swipe's place when nobody knows whether the money has moved. */
export function UnknownOutcome({
  accountNumber,
  serviceName,
  amount,
  phoneNumber,
  isClassic,
  onPayAgain,
}: UnknownOutcomeProps) {
  const label = useLabel();
  const { bottom } = useSafeAreaInsets();
  const [isLoading, setIsLoading] = useState(false);
  const help = phoneNumber ? `\n${label("outcomeUnknownPhone", phoneNumber)}` : "";

  return (
    <View role="alert" style={[styles.footer, { paddingBottom: bottom + Space.md }]}>
      <InlineMessage
        showBackplate
        preset="warning"
        header={label("outcomeUnknownTitle")}
        message={label("outcomeUnknownText", formatMoney(amount)) + help}
      />
      <Button
        label={label("seePaymentHistory")}
        showSpinner={isLoading}
        onPress={() =>
          openPaymentHistory({ accountNumber, headerTitle: serviceName, isClassic, setIsLoading })
        }
      />
      {onPayAgain && <Button variant="frameless" label={label("payAgain")} onPress={onPayAgain} />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Space.md, paddingTop: Space.md, paddingHorizontal: Space.lg },
});
