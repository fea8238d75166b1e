import { formatMoney } from "@quarvel/core/utils/pure";
import type { BillItem } from "@quarvel/features/bills/model";
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

export function AmountRow({
  description,
  amount,
  styleName = "bodySmRegular",
}: BillItem & { styleName?: TextStyleName }) {
  const isStacked = useIsTextLarge();
  return (
    <View accessible style={!isStacked && styles.row}>
      <Text styleName={styleName} text={description} customStyle={styles.description} />
      <Text styleName={styleName} text={formatMoney(amount)} customStyle={styles.amount} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: Space.md },
  description: { flexShrink: 1 },
  amount: { fontVariant: ["tabular-nums"] },
});
