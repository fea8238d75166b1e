/*
 * Stands for the blocked calls card while it loads, with bars for the words and a block 250 high
 * for the graph.
 */
import { CommonMsdbCardStyle } from "@quarvel/features/security/pieces";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MsdbDetailsBlockedCallsGraphSkeleton() {
  const styles = useStyles();
  return (
    <ShimmerEffect>
      <View style={[CommonMsdbCardStyle, styles.card]}>
        <View style={[styles.bar, { width: "60%", height: 22 }]} />
        <View style={[styles.bar, { width: "40%" }]} />
        <View style={[styles.bar, { height: 250 }]} />
        <View style={[styles.bar, { width: "30%" }]} />
        <View style={[styles.bar, { width: "30%" }]} />
      </View>
    </ShimmerEffect>
  );
}

/**
 * The zero margin overrides any that CommonMsdbCardStyle sets, since card comes after it in the
 * array; side margins would add to the 90% width. Bars are 16 high unless an inline style says
 * otherwise.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    width: "90%",
    alignSelf: "center",
    marginHorizontal: 0,
    gap: Spacing.S,
    backgroundColor: colors.FLOATING_CARD,
  },
  bar: { height: 16, borderRadius: BorderRadius.S, backgroundColor: colors.GRAY_200 },
}));
