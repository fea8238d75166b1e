/*
 * Draws a small bar graph of usage with a legend of sums. One series array feeds both the graph's
 * datasets and the legend, and the index of a series ties its bars to its legend entry by colour.
 * The same rounding serves the text for a pressed bar and the sums.
 */
import { Graph } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

export interface Usage {
  title: string;
  period: string;
  /**
   * Printed after each amount and never used to convert, so the values of every series must
   * already be in this unit.
   */
  unit: string;
  /** Stand under the bars. */
  labels: string[];
  /** One bar each at every label. */
  series: { name: string; values: number[] }[];
}

const BAR_WIDTH = 9;
const GRAPH_HEIGHT = 72;

/** Some days of usage as bars, with their sums. A press on a day tells its figures. */
export function UsageGraphCard({ title, period, unit, labels, series }: Usage) {
  const colors = useColors();
  // Matched to the series by index, so their order decides the colours and the two entries cover
  // two series.
  const barColors = [colors.fixedBrandBlue, colors.colorBrandMint];
  const text = { color: colors.fixedTextInverseBody };
  // Rounds to one decimal and drops a trailing zero: 12.34 becomes 123.4, then 123, then 12.3,
  // while 12 stays 12.
  const amount = (value: number) => `${Math.round(value * 10) / 10} ${unit}`;

  // Values meet their labels by index, so both lists must run over the same days in the same
  // order. The legend adds first and rounds afterwards: three values of 0.04 sum to 0.12 and show
  // as 0.1, where rounding each first would give 0. A series without values shows 0.
  return (
    <View style={styles.place}>
      <View style={[styles.card, { backgroundColor: colors.fixedSurfaceInverseInfo }]}>
        <View style={styles.top}>
          <Text styleName="headingSmMedium" text={title} accessibilityRole="header" customStyle={text} />
          <Text styleName="bodySmRegular" text={period} customStyle={text} />
        </View>
        <Graph
          height={GRAPH_HEIGHT}
          groupItemSpacing={3}
          textColor={colors.fixedTextInverseBody}
          sectionLineColor={colors.graysWhite20}
          datasets={series.map(({ name, values }, index) => ({
            barWidth: BAR_WIDTH,
            color: barColors[index],
            data: values.map((value, day) => ({
              value,
              label: labels[day],
              infoText: `${name} ${amount(value)}`,
            })),
          }))}
        />
        <View style={styles.legend}>
          {series.map(({ name, values }, index) => (
            <View key={name} style={styles.key}>
              <View style={[styles.dot, { backgroundColor: barColors[index] }]} />
              <Text styleName="bodySmMedium" text={name} customStyle={text} />
              <Text
                styleName="bodySmRegular"
                text={amount(values.reduce((sum, value) => sum + value, 0))}
                customStyle={text}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Title and period, like the legend entries, wrap onto another line when the width runs out.
 */
const styles = StyleSheet.create({
  place: { paddingHorizontal: Space.lg, paddingBottom: Space._2Xs },
  card: { padding: Space.md, gap: Space.md, borderRadius: BorderRadius._16, ...BoxShadow.shadowSm },
  top: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", alignItems: "center" },
  legend: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: Space.lg },
  key: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 10, height: 10, borderRadius: BorderRadius.full },
});
