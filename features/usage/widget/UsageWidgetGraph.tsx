/*
 * Draws a card's figures as paired bars or as a donut, with a legend for either. All three parts
 * go by position: the first series, colour, label and value belong together, and so do the second.
 * Swapping the order in one place would therefore mislabel the graph. Bar heights and section
 * lines come from the usage screens' shared measures, while the narrower bar sizes are set here.
 */
import {
  CustomXLabelView,
  GRAPH_HEIGHT,
  NUMBER_OF_SECTIONS,
  SECTION_LINE_TYPE,
} from "@quarvel/features/usage/views";
import { Graph } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import type { GraphLabels } from "./widgetData";
import type { WidgetFigures } from "./widgetFigures";

const DUAL_BAR_WIDTH = 9;
const DUAL_BAR_GROUP_SPACING = 3;
const DUAL_BAR_SPACING = 8;
const DONUT_WIDTH = 124;
const ICON_SIZE = 16;
const DONUT_LABEL_GAP = 4;

/**
 * The one source of the two colours, in series order, for bars, slices and legend dots alike.
 */
const useSeriesColors = () => useColors("fixedBrandBlue", "colorBrandMint");

export function DualBarGraph({ series }: WidgetFigures) {
  const [firstColor, secondColor] = useSeriesColors();
  // The label view is added to a copy of each point, so the series from the figures stay
  // untouched. The memo keeps the datasets the same until the series or a colour changes.
  const datasets = useMemo(
    () =>
      series.map(({ points }, index) => ({
        data: points.map((point) => ({ ...point, customLabelView: CustomXLabelView })),
        barWidth: DUAL_BAR_WIDTH,
        color: index === 0 ? firstColor : secondColor,
        capRadius: BorderRadius._4,
      })),
    [series, firstColor, secondColor],
  );
  return (
    <Graph
      datasets={datasets}
      height={GRAPH_HEIGHT}
      numberOfSections={NUMBER_OF_SECTIONS}
      sectionLineType={SECTION_LINE_TYPE}
      sectionLineColor={useColors("graysWhite20")}
      groupItemSpacing={DUAL_BAR_GROUP_SPACING}
      spacing={DUAL_BAR_SPACING}
    />
  );
}

/** A pill would cover a thinner slice whole. */
const LEAST_PERCENT_WITH_PILL = 25;

/**
 * Below the limit this gives false, and spreading false into a slice adds nothing: 25 gets a pill,
 * 24 none.
 */
const pillOf = (icon: string, percent: number) =>
  percent >= LEAST_PERCENT_WITH_PILL && { icon, label: `${percent}%` };

/** The home's share against the lines'. */
export function ConvergedDonutGraph({ series: [home, lines], totalText }: WidgetFigures) {
  const styles = useStyles();
  const colors = useColors();
  const [homeColor, linesColor] = useSeriesColors();
  // Needs a sum above zero, as 0 / 0 is NaN. The lines get 100 minus this rather than a rounding
  // of their own: totals of 5 and 3 give 63 and 37, where rounding both would give 63 and 38.
  const homePercent = Math.round((100 * home.total) / (home.total + lines.total));
  return (
    <Graph
      variation="donut"
      testId="converge-usage-donut-graph"
      data={[
        { value: home.total, color: homeColor, ...pillOf("Wifi", homePercent) },
        { value: lines.total, color: linesColor, ...pillOf("Smartphone", 100 - homePercent) },
      ]}
      gap={Space.xs}
      ringWidth={Space.md}
      diameter={DONUT_WIDTH}
      centerLabelView={() => (
        <Text
          styleName="bodySmMedium"
          text={totalText}
          maxFontSizeMultiplier={1}
          customStyle={styles.words}
        />
      )}
      sliceLabelProps={{
        styleName: "bodyBaseMedium",
        iconSize: ICON_SIZE,
        iconTextGap: DONUT_LABEL_GAP,
        shadow: "sm",
        backgroundColor: colors.surfaceNeutral,
        textColor: colors.textBody,
        iconColor: colors.iconNeutral,
      }}
    />
  );
}

/**
 * Has two entries even when labels is missing. Each is one accessible element, so a screen reader
 * takes the label and its value together.
 */
export function GraphLegend({ labels, values }: { labels?: GraphLabels; values: string[] }) {
  const styles = useStyles();
  const dotColors = useSeriesColors();
  // A multiplier of 1 keeps the words from growing with the system's font size, which the fixed
  // graph leaves no room for.
  const words = { maxFontSizeMultiplier: 1, customStyle: styles.words };
  return (
    <View style={styles.legend}>
      {[labels?.firstLabel, labels?.secondLabel].map((label, index) => (
        <View key={index} accessible style={styles.key}>
          <View style={[styles.dot, { backgroundColor: dotColors[index] }]} />
          <View>
            <Text {...words} styleName="bodySmMedium" text={label} />
            <Text {...words} styleName="bodyXsRegular" text={values[index]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  words: { color: colors.fixedTextInverseHeading },
  legend: { flexDirection: "row", justifyContent: "center", gap: Space.lg },
  key: { flexDirection: "row", gap: Space.xs },
  dot: { width: 10, height: 10, marginTop: 5, borderRadius: BorderRadius.full },
}));
