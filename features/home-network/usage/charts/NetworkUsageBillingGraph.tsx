/*
 * Draws the billing cycles as bars, with a legend and a usage meter below. `cyclesOf` turns the
 * billing answer into labelled amounts, one unit is chosen for all of them, and each cycle becomes
 * a bar with a label and an exact text. The meter takes no part in this: it is handed only the
 * account.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import { cyclesOf, useUsage } from "@quarvel/features/home-network/usage-data";
import { Graph } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { BarGraphLabelTestId as ids } from "../testIds";
import { text } from "../texts";
import { axisLabelIn, axisUnitOf, inUnit } from "./chartPoints";
import { CHART_HEIGHT } from "./chartSizes";
import { UsageMeter } from "./UsageMeter";

export function NetworkUsageBillingGraph() {
  const { ban, billingData } = useUsage();
  // The colours come back in the order of the names, so the two lists must be kept in step.
  const [current, previous] = useColors("fixedBrandBlue", "grays400");
  const cycles = cyclesOf(billingData);
  // One unit for all bars, because their heights are compared. If 900 MB and 1.2 TB were each
  // drawn in their own unit, the bar of 900 would tower over that of 1.2.
  const unit = axisUnitOf(cycles.map(({ bytes }) => bytes));
  // The label breaks after the dash to fit under a narrow bar: "Feb 03 - Mar 02" becomes "Feb 03
  // –" above "Mar 02". The info text is formatted from the bytes themselves, so it does not depend
  // on the axis unit.
  const data = cycles.map(({ label, bytes }) => ({
    value: inUnit(bytes, unit),
    label: label.replace(" - ", " –\n"),
    infoText: fileSizeText(bytes),
  }));

  // The last cycle starts out selected: index 2 of three. Without cycles the index is -1, which
  // matches no bar.
  return (
    <View style={styles.graph}>
      <Graph
        datasets={[{ data, color: current, barWidth: Space.xl }]}
        height={CHART_HEIGHT}
        formatAxisLabel={axisLabelIn(unit)}
        selectedIndex={data.length - 1}
      />
      <View style={styles.legends}>
        <BarGraphLegend fill={previous} legend={text("networkUsage.cycle.previous")} />
        <BarGraphLegend fill={current} legend={text("networkUsage.cycle.current")} />
      </View>
      <UsageMeter ban={ban} />
    </View>
  );
}

/**
 * The fill is passed in by the graph and set inline, as it comes from the theme's colours at
 * render time.
 */
function BarGraphLegend({ fill, legend }: { fill: string; legend: string }) {
  return (
    <View testID={ids.container} style={styles.legend}>
      <View testID={ids.square} style={[styles.square, { backgroundColor: fill }]} />
      <Text testID={ids.legend} styleName="bodyXsRegular" text={legend} />
    </View>
  );
}

/**
 * Created once when the module loads, so it can hold sizes but no colours that depend on the
 * theme.
 */
const styles = StyleSheet.create({
  graph: { gap: Space.md },
  legends: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: Space.md },
  legend: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  square: { width: Space.sm, height: Space.sm, borderRadius: 2 },
});
