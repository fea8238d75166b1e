/*
 * Draws grey shapes where the score card will put its title, subtitle and gauge, so that little
 * moves once the card is there.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MsdbDetailsScoreSkeleton() {
  const styles = useStyles();
  return (
    <ShimmerEffect>
      <View style={styles.row}>
        <View style={styles.words}>
          <View style={styles.title} />
          <View style={styles.subtitle} />
        </View>
        <View style={styles.gauge} />
      </View>
    </ShimmerEffect>
  );
}

/**
 * The gauge is a circle of 100, its radius half of that, to match the default size of ScoreGauge;
 * change the two together.
 */
const useStyles = getStylesWithColorsHook(({ GRAY_200 }) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.L,
    padding: Spacing.L,
  },
  words: { flex: 1, gap: Spacing.XS },
  title: { height: 22, width: "70%", borderRadius: BorderRadius.S, backgroundColor: GRAY_200 },
  subtitle: { height: 16, borderRadius: BorderRadius.S, backgroundColor: GRAY_200 },
  gauge: { width: 100, height: 100, borderRadius: 50, backgroundColor: GRAY_200 },
}));
