/*
 * Holds the placeholders of both category pages. The older page gets a shimmering outline of its
 * title, its description and four cards, the newer one a single spinner in the middle. Both take
 * no props and are handed to Fetched as they are.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CATEGORY_CARD_TEST_ID, deviceCategoriesFsTestIds } from "./category";

/** The older page before its categories are there. */
export const DeviceCategoriesSkeleton = () => (
  <ShimmerEffect>
    <View style={styles.page}>
      <Block height={Spacing["2XL"]} width="70%" radius="S" />
      <Block height={Spacing.M} radius="S" />
      <Block height={Spacing.M} width="50%" radius="S" />
      {["one", "two", "three", "four"].map((category) => (
        <CategoryCard key={category} />
      ))}
    </View>
  </ShimmerEffect>
);

/**
 * Follows the real card of the older page: the same padding, gap, border width and corner radius,
 * and an 80 by 80 square for the picture. A change to one needs the same change in the other.
 */
export function CategoryCard() {
  // Read through a hook because it depends on the theme; the static styles below cannot hold it.
  const borderColor = useColors("GRAY_300");
  return (
    <View testID={CATEGORY_CARD_TEST_ID} style={[styles.card, { borderColor }]}>
      <Block height={80} width={80} radius="S" />
      <Block height={Spacing.L} width="50%" radius="S" />
    </View>
  );
}

/** The newer page before its categories are there. */
export const DeviceCategoriesFsSkeleton = () => (
  <View testID={deviceCategoriesFsTestIds.DeviceCategoriesSkeleton} style={styles.centred}>
    <LoadingIndicator
      testID={deviceCategoriesFsTestIds.DeviceCategoriesSkeleton}
      variation="spinner"
      size={IconSize._3XL}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: Spacing.M },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
  },
  centred: { flex: 1, alignItems: "center", justifyContent: "center" },
});
