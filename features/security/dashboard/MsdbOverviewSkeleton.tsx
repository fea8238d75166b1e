/*
 * Draws a shimmering block, 136 high and as wide as its parent, to hold a card's place while the
 * page loads.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/** Stands for any card of the overview. */
export function MsdbOverviewSkeleton() {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <ShimmerEffect>
      <View style={{ width: "100%", height: 136, marginBottom: Spacing.M, backgroundColor }} />
    </ShimmerEffect>
  );
}
