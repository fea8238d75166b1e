/*
 * Builds the placeholder on the same PageCard frame that gives a card its margins and padding,
 * with a small square and two lines shimmering inside.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Block } from "./shapes";

/** Stands in for a card of one row. */
export const SlimCardSkeleton = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={styles.row}>
        <Block width={24} height={24} colorKey="GRAY_300" radius="S" />
        <View style={styles.texts}>
          <Block width="70%" height={12} colorKey="GRAY_300" radius="S" />
          <Block width="45%" height={12} colorKey="GRAY_300" radius="S" />
        </View>
      </View>
    </ShimmerEffect>
  </PageCard>
);

/**
 * The texts fill the width left beside the square, so 70% and 45% are shares of that remainder,
 * not of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S, minHeight: 43 },
  texts: { flex: 1, gap: Spacing.XS },
});
