/*
 * Shows a payment from top to bottom: the sum, its state with an optional mark, a hairline and
 * then the rows. The sum is formatted here, while each row decides for itself whether and how it
 * is drawn. The caller supplies the test ids, and the same map goes down to every row.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PaymentDetailsModalRowContentZidarudu, type PaymentDetailsRow } from "./PaymentDetailsRow";

export interface PaymentDetailsProps {
  /** In dollars. */
  amount?: string | number;
  /** In a word: "Paid". */
  status?: string;
  statusMark?: ReactNode;
  /**
   * Drawn in the order given. The label is also the React key, so no two rows of one payment may
   * share it.
   */
  rows: PaymentDetailsRow[];
  ids: Record<
    "dollarSign" | "amount" | "status" | "confirmationHeading" | "confirmation" | "service" | "accountNumber",
    string
  >;
}

/** One payment: how much, how it stands, and the rows that tell the rest. */
export function PaymentDetails({ amount = "", status, statusMark, rows, ids }: PaymentDetailsProps) {
  // Screen readers get the sum whole, as "$50.00". On screen it is split: the sign is a smaller
  // text of its own, and "50.00" stands beside it without the sign.
  const money = formatMoney(amount);
  return (
    <View>
      <View style={styles.top}>
        <View accessible role="img" accessibilityLabel={money} style={styles.amount}>
          <Text testID={ids.dollarSign} styleName="headingLgMedium" text="$" maxFontSizeMultiplier={1.2} />
          <Text
            testID={ids.amount}
            styleName="heading3XlBold"
            text={money.replace("$", "")}
            maxFontSizeMultiplier={1.2}
          />
        </View>
        <View testID={ids.status} style={styles.status}>
          {statusMark}
          <Text styleName="bodyBaseMedium" text={status} />
        </View>
      </View>
      <Hairline />
      {rows.map((row) => (
        <PaymentDetailsModalRowContentZidarudu key={row.label} row={row} ids={ids} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: "center", gap: Space.xs, paddingTop: Space.xs, paddingBottom: Space.lg },
  amount: { flexDirection: "row", alignItems: "flex-start" },
  status: { flexDirection: "row", alignItems: "center", gap: Space.xs },
});
