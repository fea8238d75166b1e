/*
 * Holds the graph card's place while the page loads, with the same band and the same overlap, so
 * that what lies below does not shift when the real card arrives.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { EmbraceShape } from "./EmbraceShape";
import { GRAPH_OVERLAP, getContainerMargin } from "./getContainerMargin";

export function MsdbOverviewGraphSkeleton() {
  const styles = useStyles();
  // The later style wins: it clears the bottom padding but keeps the negative margin.
  return (
    <View style={[getContainerMargin(GRAPH_OVERLAP, "body"), { paddingBottom: 0 }]}>
      <EmbraceShape />
      <ShimmerEffect>
        <View style={styles.content}>
          <View style={[styles.bar, { width: 180, height: 28 }]} />
          <View style={[styles.bar, { width: 320, height: 200 }]} />
          <View style={[styles.bar, { width: 240 }]} />
          <View style={[styles.bar, { width: 160 }]} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

/**
 * The bottom padding overrides the vertical one on that side, and bars without a height of their
 * own are 16 high.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { alignItems: "center", gap: Spacing.M, paddingVertical: Spacing.XL, paddingBottom: 140 },
  bar: { height: 16, borderRadius: BorderRadius.S, backgroundColor: colors.ALWAYS_TRANSP_WHITE_60 },
}));
