/*
 * Draws the shimmer pieces one under another on a padded sheet: three bars moved by ShimmerEffect,
 * a category card, and the background effect at its S height.
 */
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BackgroundShimmerEffect, BackgroundShimmerEffectHeight } from "./BackgroundShimmerEffect";
import { CategorySkeletonCard } from "./CategorySkeletonCard";
import { ShimmerEffect } from "./ShimmerEffect";

export default function ShimmerSheet() {
  const { FULL_WIDTH_CARD, GRAY_200 } = useColors();
  // Comes first in each bar's style array, so what follows wins: the middle bar is 44 high, not
  // 28.
  const line = {
    height: 28,
    marginBottom: Spacing.XS,
    borderRadius: BorderRadius.S,
    backgroundColor: GRAY_200,
  };
  return (
    <View style={{ padding: Spacing.M, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <ShimmerEffect>
        <View style={[line, { width: "58%" }]} />
        <View style={[line, { width: "100%", height: 44 }]} />
        <View style={[line, { width: "60%" }]} />
      </ShimmerEffect>
      <CategorySkeletonCard />
      <BackgroundShimmerEffect height={BackgroundShimmerEffectHeight.S} />
    </View>
  );
}
