/*
 * Draws one shimmering block whose height is a fixed number, not measured, so a change to the real
 * card's height must be repeated here.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** As high as the card with its bars. */
export const UsagePlaceholder = () => (
  <View style={styles.place}>
    <ShimmerEffect>
      <Block height={207} colorKey="GRAY_300" radius="L" />
    </ShimmerEffect>
  </View>
);

const styles = StyleSheet.create({
  place: { margin: Space.lg },
});
