/*
 * Draws a coloured ribbon with the caller's header above a bar graph of usage points. The points
 * are turned into one dataset with labels broken over lines, which CustomXLabelView splits again
 * at the line break. Colours, sizes and line style are the same for whoever uses it, and only the
 * points and the header differ.
 */
import type { UsageDataPoint } from "@quarvel/features/usage/calculations";
import { type BarGraphProps, Graph } from "@quarvel/ui/design-system/graph";
import { CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { BAR_SPACING, BAR_WIDTH, GRAPH_HEIGHT, NUMBER_OF_SECTIONS, SECTION_LINE_TYPE } from "../sizes";
import { CustomXLabelView } from "./CustomXLabelView";

/** "Mon 8" and "3 PM" stand on two lines; a bill period has room for one. */
const stacked = (label: string) => (label.includes(" - ") ? label : label.replace(" ", "\n"));

function useDataUsageBarGraphProps(points: UsageDataPoint[]): BarGraphProps {
  const [color, sectionLineColor] = useColors("fixedBrandBlue", "graysWhite20");
  // Built again only when the points array or the colour changes. Callers should pass the same
  // array between renders, or the graph receives a new dataset each time.
  const datasets = useMemo(() => {
    // The new label has to come after the spread to replace the point's own. "Mon 8" becomes "Mon"
    // over "8", and "May 3 - Jun 2" stays whole; only the first space is replaced.
    const data = points.map((point) => ({
      ...point,
      label: stacked(point.label),
      customLabelView: CustomXLabelView,
    }));
    return [{ data, color, barWidth: BAR_WIDTH, capRadius: BorderRadius._8 }];
  }, [points, color]);
  return {
    datasets,
    sectionLineColor,
    height: GRAPH_HEIGHT,
    numberOfSections: NUMBER_OF_SECTIONS,
    sectionLineType: SECTION_LINE_TYPE,
    spacing: BAR_SPACING,
    // Of more hours or days than fit, the latest matter most.
    startsAtEnd: true,
  };
}

/** The blue band of a lander: its header over the bars. */
export function GraphBand({ points, children }: { points: UsageDataPoint[]; children: ReactNode }) {
  const backgroundColor = useColors("fixedSurfaceInverseInfo");
  const graph = useDataUsageBarGraphProps(points);
  return (
    <RibbonContainer
      type="solid"
      backgroundColor={backgroundColor}
      style={styles.band}
      shouldUseTapthroughFix
    >
      <View style={styles.content}>
        {children}
        <Graph {...graph} />
      </View>
    </RibbonContainer>
  );
}

/**
 * The margin is shortened by the cap height, so that margin and cap together come to Space.lg.
 */
const styles = StyleSheet.create({
  band: { marginVertical: Space.lg - CAP_HEIGHT },
  content: { padding: Space.lg, paddingTop: Space.md, gap: Space.xs },
});
