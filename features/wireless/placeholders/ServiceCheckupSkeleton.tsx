/*
 * Draws a shimmering card, a short bar above a large block, to stand in for content that is still
 * loading. The hub pages show it beneath their device placeholder.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export function ServiceCheckupSkeleton() {
  const backgroundColor = useColors("FLOATING_CARD");
  const colorKey = useDarkModeSelect("GRAY_200", "GRAY_300");
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <ShimmerEffect>
        <Block height={20} width={128} colorKey={colorKey} style={styles.title} />
        <Block height={156} colorKey={colorKey} />
      </ShimmerEffect>
    </View>
  );
}

/**
 * The fixed height keeps the card's size independent of the blocks inside it.
 */
const styles = StyleSheet.create({
  card: {
    height: 248,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.L,
    marginHorizontal: Spacing.L,
    marginVertical: Spacing.L,
    borderRadius: BorderRadius.L,
  },
  title: { marginBottom: Spacing.L },
});
