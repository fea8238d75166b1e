/*
 * Draws a shimmering skeleton of a page from four stacked gray blocks: a short title line, a text
 * block and two tall cards. It takes no props and holds no state.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

export function PagePlaceholder() {
  return (
    <ShimmerEffect>
      <View style={styles.page}>
        <Block width="70%" height={32} colorKey="GRAY_300" radius="S" />
        <Block width="100%" height={48} colorKey="GRAY_300" radius="S" />
        <Block width="100%" height={160} colorKey="GRAY_300" radius="L" />
        <Block width="100%" height={160} colorKey="GRAY_300" radius="L" />
      </View>
    </ShimmerEffect>
  );
}

/**
 * The gap falls between blocks only, so the skeleton is 32 + 48 + 160 + 160 = 400 high plus three
 * gaps.
 */
const styles = StyleSheet.create({ page: { gap: Space.md } });
