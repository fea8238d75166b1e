/*
 * Stands in for the categories page during loading, with a full and a half-width bar where the
 * words will be and three card placeholders below.
 */
import { CategorySkeletonCard, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/**
 * The words serve as React keys and are not shown; the length of the list sets the number of
 * placeholder cards.
 */
const ROWS = ["first", "second", "third"];

/** The page of categories while it loads. */
export function DeviceCategoriesSkeleton() {
  const { GRAY_300: backgroundColor } = useColors();
  return (
    <View style={styles.page}>
      <ShimmerEffect>
        <View style={[styles.bar, { backgroundColor }]} />
        <View style={[styles.bar, styles.half, { backgroundColor }]} />
      </ShimmerEffect>
      {ROWS.map((row) => (
        <CategorySkeletonCard key={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.M },
  bar: { height: 28, marginBottom: Spacing.XS, borderRadius: BorderRadius.S },
  half: { width: "50%" },
});
