/*
 * Draws a grey picture and a grey line in a bordered card while the real one is loading. The
 * blocks do not move or shine themselves: one band of light from the wrapper runs over the whole
 * card.
 */
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { ShimmerEffect } from "./ShimmerEffect";

/** The shape of a card with a picture and one line. */
export function CategorySkeletonCard() {
  const { FULL_WIDTH_CARD, GRAY_200, GRAY_300 } = useColors();
  return (
    <ShimmerEffect>
      <View style={[styles.card, { backgroundColor: FULL_WIDTH_CARD, borderColor: GRAY_300 }]}>
        <View style={[styles.picture, { backgroundColor: GRAY_200 }]} />
        <View style={[styles.line, { backgroundColor: GRAY_200 }]} />
      </View>
    </ShimmerEffect>
  );
}

/**
 * The border takes 3 of the 112 points and the picture 80, so centring leaves 14.5 above and below
 * it. The line has a fixed width, and a narrow card cuts it off at its edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: Spacing.M,
    width: "100%",
    height: 112,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
    overflow: "hidden",
  },
  picture: {
    width: 80,
    height: 80,
    marginRight: Spacing.M,
    borderRadius: BorderRadius.S,
  },
  line: { width: 225, height: 28, borderRadius: BorderRadius.S },
});
