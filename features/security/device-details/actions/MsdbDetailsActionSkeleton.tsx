/*
 * Stands in for an action card while it loads, with a tall block for the picture and words and a
 * thin bar for the button.
 */
import { CommonMsdbCardStyle } from "@quarvel/features/security/pieces";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MsdbDetailsActionSkeleton() {
  const styles = useStyles();
  // The card's ground lies outside ShimmerEffect, so only the two grey blocks are inside the
  // effect.
  return (
    <View style={[CommonMsdbCardStyle, styles.card]}>
      <ShimmerEffect>
        <View style={styles.body} />
        <View style={styles.button} />
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook(({ FLOATING_CARD, GRAY_200 }) => ({
  card: { borderRadius: BorderRadius.L, backgroundColor: FLOATING_CARD },
  body: { height: 191, borderRadius: BorderRadius.M, backgroundColor: GRAY_200 },
  button: { height: 24, marginTop: Spacing.S, borderRadius: BorderRadius.S, backgroundColor: GRAY_200 },
}));
