/*
 * Holds the place of the call counts while they load, with two equal tiles of two bars and a
 * circle.
 */
import { CommonMsdbCardStyle } from "@quarvel/features/security/pieces";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MsdbDetailsCallProtectionCountsSkeleton() {
  const styles = useStyles();
  // One element placed twice: it is only a description, so React mounts separate views for each
  // place.
  const cube = (
    <View style={styles.cube}>
      <View style={[styles.bar, { width: "70%" }]} />
      <View style={[styles.bar, { width: "50%" }]} />
      <View style={styles.circle} />
    </View>
  );
  return (
    <ShimmerEffect>
      <View style={[CommonMsdbCardStyle, styles.row]}>
        {cube}
        {cube}
      </View>
    </ShimmerEffect>
  );
}

/**
 * The circle is round because its radius of 50 is half its side of 100; change them together.
 */
const useStyles = getStylesWithColorsHook(({ FLOATING_CARD, GRAY_200 }) => ({
  row: { flexDirection: "row", gap: Spacing.S, paddingHorizontal: 0 },
  cube: {
    flex: 1,
    alignItems: "center",
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: BorderRadius.M,
    backgroundColor: FLOATING_CARD,
  },
  bar: { height: 16, borderRadius: BorderRadius.S, backgroundColor: GRAY_200 },
  circle: { width: 100, height: 100, borderRadius: 50, backgroundColor: GRAY_200 },
}));
