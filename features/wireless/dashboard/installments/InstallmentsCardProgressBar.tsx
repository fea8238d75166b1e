/*
 * Draws the stretches of an installment plan side by side and reports them to screen readers as
 * one progress bar with summed values.
 */
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { InstallmentStretch } from "./installments";

/** A bar for each stretch, as long as its share of the payments. */
export function InstallmentsCardProgressBar({
  stretches,
  label,
}: {
  stretches: InstallmentStretch[];
  label?: string;
}) {
  const styles = useStyles();
  // Stretches of 12 payments with 12 paid and 24 with 6 paid give a maximum of 36 and a current
  // value of 18.
  const total = (field: keyof InstallmentStretch) =>
    stretches.reduce((sum, stretch) => sum + stretch[field], 0);
  // Flex sets the proportions: with those stretches the second bar is twice as long as the first
  // and is split 6 to 18. The remainder stops at 0, since a negative flex has another meaning in
  // React Native.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={total("payments")}
      aria-valuenow={total("paid")}
      style={styles.bars}
    >
      {stretches.map(({ payments, paid }, index) => (
        <View key={index} style={[styles.bar, { flex: payments }]}>
          <View style={[styles.paid, { flex: paid }]} />
          <View style={{ flex: Math.max(payments - paid, 0) }} />
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bars: { flexDirection: "row", gap: Space._2Xs },
  bar: {
    flexDirection: "row",
    height: Space.xs,
    borderRadius: BorderRadius.full,
    overflow: "hidden",
    backgroundColor: colors.fixedGraysWhite40,
  },
  paid: { backgroundColor: colors.colorBrandMint },
}));
