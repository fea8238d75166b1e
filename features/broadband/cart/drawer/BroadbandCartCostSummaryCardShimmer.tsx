/*
 * Draws a grey bar shaped like the closed drawer, with a handle above two price blocks and a
 * button block. It takes no props and keeps no state; its colours come from the theme through the
 * styles hook, and the shimmer covers the row but not the handle.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/** The drawer's place while the cart loads. */
export function BroadbandCartCostSummaryCardShimmer() {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <View style={styles.handle} />
      <ShimmerEffect>
        <View style={styles.row}>
          <View style={styles.price} />
          <View style={styles.price} />
          <View style={styles.button} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

/**
 * Both prices and the button have the same flex, so the three blocks share the row's width equally
 * after the gaps.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    alignItems: "center",
    gap: Spacing.M,
    padding: Spacing.M,
    borderTopLeftRadius: BorderRadius.XL,
    borderTopRightRadius: BorderRadius.XL,
    backgroundColor: colors.FULL_WIDTH_CARD,
  },
  handle: { width: 40, height: 5, borderRadius: BorderRadius.S, backgroundColor: colors.GRAY_300 },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.M, width: "100%" },
  price: { flex: 2, height: 28, backgroundColor: colors.GRAY_200 },
  button: { flex: 2, height: 32, borderRadius: BorderRadius.XL, backgroundColor: colors.GRAY_200 },
}));
