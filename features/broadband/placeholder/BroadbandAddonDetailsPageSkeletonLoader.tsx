/*
 * Draws grey shapes in the layout of the details page under one shimmer. The curved lower edge of
 * the picture is part of a very large circle, sized from the window's width and clipped by the
 * picture's box.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useWindowDimensions, View } from "react-native";

const PICTURE_HEIGHT = 390;

/** A circle of this size dips by `Spacing.L` across the window. */
const arcRadius = (windowWidth: number) => windowWidth ** 2 / (8 * Spacing.L);

/** The shape of an add-on's details: a picture that ends in a curve, words, and two features. */
export function BroadbandAddonDetailsPageSkeletonLoader() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  // For a window 400 wide and a dip of 20 the radius is 400² / (8 × 20) = 1000. The formula is an
  // approximation that holds while the dip is small beside the width.
  const radius = arcRadius(width);
  // The circle is far wider than the window, so `left` is negative: 200 − 1000 = −800 in that
  // example, which puts its centre on the window's middle.
  const circle = { width: 2 * radius, height: 2 * radius, borderRadius: radius, left: width / 2 - radius };
  return (
    <View style={styles.page}>
      <ShimmerEffect>
        <View style={styles.picture}>
          <View style={[styles.circle, circle]} />
        </View>
        <View style={styles.header}>
          <View style={[styles.box, { height: 44 }]} />
          <View style={[styles.box, { height: 156, marginTop: Spacing.XL }]} />
        </View>
        <View style={styles.body}>
          <View style={[styles.box, styles.feature]} />
          <View style={[styles.box, styles.feature, { marginVertical: Spacing.L }]} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { paddingBottom: Spacing["7XL"], backgroundColor: colors.FULL_WIDTH_CARD },
  picture: { height: PICTURE_HEIGHT, overflow: "hidden" },
  circle: { position: "absolute", bottom: 0, backgroundColor: colors.GRAY_300 },
  header: { paddingVertical: Spacing["2XL"], paddingHorizontal: Spacing.M },
  body: { padding: Spacing.M },
  box: { width: "100%", borderRadius: BorderRadius.M, backgroundColor: colors.GRAY_300 },
  feature: { height: 401 },
}));
