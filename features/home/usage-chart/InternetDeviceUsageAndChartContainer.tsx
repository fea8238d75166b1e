/*
 * Holds the one selection that the chart and the device rows share. A tap on the chart or a press
 * on a row replaces it, and both are drawn again from it, so neither keeps a selection of its own.
 * The device list stays usable when the flag turns the chart off.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Linechart, type TappedPoint } from "./chart/Linechart";
import { InternetUsageDeviceRow } from "./InternetUsageDeviceRow";
import { InternetDeviceUsageWidgetTestId as testIds } from "./testIds";
import { text } from "./texts";
import type { DeviceWeek, UsagePoint } from "./usage";

/** Line 0 is the whole, which has no row: row i belongs to line i + 1. */
interface Selection {
  line?: number;
  row?: number;
  /**
   * An index into the days of the selected line, so 0 is a valid day and undefined means that no
   * tooltip is open.
   */
  tooltipDay?: number;
}

interface ContainerProps {
  totalName: string;
  total: UsagePoint[];
  devices: DeviceWeek[];
}

/** The chart and its devices, which select each other. */
export function InternetDeviceUsageAndChartContainer({ totalName, total, devices }: ContainerProps) {
  const hasChart = useFeatureFlagEnabled("SVC_ENABLE_CHARTING_GRAPH");
  const { BLUE, ALWAYS_PURPLE, ALWAYS_LIGHT_ORANGE, ALWAYS_LIGHT_GREEN } = useColors();
  const [selection, setSelection] = useState<Selection>({});

  const strokeColors = [ALWAYS_PURPLE, ALWAYS_LIGHT_ORANGE, ALWAYS_LIGHT_GREEN];
  // The colour goes by position and is shared by the row's dot and its line; past the third device
  // it is BLUE, as for the total.
  const rows = devices.map((device, row) => ({
    ...device,
    name: device.name || text("usageChart.unknownDevice"),
    color: strokeColors[row] ?? BLUE,
  }));

  function tapChart({ line, day }: TappedPoint) {
    // While a tooltip is open, a tap anywhere on the chart closes it and leaves line and row
    // alone.
    if (selection.tooltipDay !== undefined) return setSelection({ ...selection, tooltipDay: undefined });
    setSelection({ line, row: line > 0 ? line - 1 : selection.row, tooltipDay: day });
  }

  return (
    <View testID={testIds.container} style={styles.container}>
      {hasChart && (
        <Linechart
          dataPointProps={[{ name: totalName, color: BLUE, dataPoints: total }, ...rows]}
          selectedLineIndex={selection.line}
          tooltipDay={selection.tooltipDay}
          onTap={tapChart}
        />
      )}
      {rows.length > 0 && (
        <View testID={testIds.deviceList} accessibilityRole="radiogroup" style={styles.list}>
          {rows.map((device, row) => (
            <InternetUsageDeviceRow
              key={device.id}
              device={device}
              isSelected={row === selection.row}
              onPress={() => setSelection({ line: row + 1, row })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { gap: Spacing.S }, list: { marginHorizontal: Spacing.XS } });
