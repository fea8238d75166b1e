/*
 * Draws placeholder rows while a section loads, each with two bars and a chevron shape, all inside
 * one shimmer. The outer view is `accessible`, so a screen reader meets a single progress bar with
 * a loading label and not the separate shapes.
 */
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { SECTION_ROW_HEIGHT } from "./SectionListItem";
import { doorwayTestIds } from "./testIds";
import { text } from "./texts";

interface SectionLoadingShimmerProps {
  rowCount?: number;
  testID?: string;
}

export function SectionLoadingShimmer({
  rowCount = 4,
  testID = doorwayTestIds.SectionLoadingShimmer,
}: SectionLoadingShimmerProps) {
  const styles = useStyles();
  // Rows have the height of a real one, so little moves when the same number of loaded rows takes
  // their place. The line is a top border on each row after the first: four rows show three lines.
  return (
    <View
      testID={testID}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("assistantSections.loading")}
    >
      <ShimmerEffect>
        {Array.from({ length: rowCount }, (_, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.line]}>
            <View style={styles.bars}>
              <View style={[styles.bar, { width: "60%" }]} />
              <View style={[styles.bar, { width: "35%" }]} />
            </View>
            <View style={styles.chevron} />
          </View>
        ))}
      </ShimmerEffect>
    </View>
  );
}

/**
 * The chevron is a square with only its top and right borders drawn; the turn by 45 degrees makes
 * that corner point right.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", height: SECTION_ROW_HEIGHT, marginHorizontal: Space.md },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.uiContainersStroke },
  bars: { flex: 1, gap: Space.xs },
  bar: { height: Space.sm, borderRadius: BorderRadius.full, backgroundColor: colors.grays300 },
  chevron: {
    width: Space.sm,
    height: Space.sm,
    marginRight: Space._2Xs,
    borderTopWidth: BorderWidth.xl,
    borderRightWidth: BorderWidth.xl,
    borderColor: colors.grays300,
    transform: [{ rotate: "45deg" }],
  },
}));
