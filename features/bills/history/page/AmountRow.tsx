/*
 * Renders one line of a bill, a description with its amount, for sections, items and the total
 * alike. The row is a single accessible element, so a screen reader reads both parts together. A
 * charge marked as new gets a badge beside its description.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import type { BillItem } from "@quarvel/features/bills/model";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

export function AmountRow({
  description,
  amount,
  isNew = false,
  styleName = "bodySmRegular",
}: BillItem & { styleName?: TextStyleName }) {
  // With large text the row style is left out, so the amount falls below the description instead
  // of squeezing it.
  const isStacked = useIsTextLarge();
  return (
    <View accessible style={!isStacked && styles.row}>
      <View style={styles.description}>
        <Text styleName={styleName} text={description} customStyle={styles.shrinking} />
        {isNew && (
          <Badge
            variation="status"
            type="badgeSecondaryActive"
            upperCase={false}
            text={text("billHistory.newCharge")}
          />
        )}
      </View>
      <Text styleName={styleName} text={formatMoney(amount)} customStyle={styles.amount} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: Space.md },
  description: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Space.xs,
  },
  shrinking: { flexShrink: 1 },
  amount: { fontVariant: ["tabular-nums"] },
});
