/*
 * Measures its own width, turns days and bytes into coordinates and draws grid, lines, day labels
 * and tooltip from them. The same coordinates serve to find the point nearest to a tap, so what is
 * seen and what is hit agree. The selection comes in as props and a tap goes out through onTap;
 * the width is the one thing kept here.
 */
import { fileSizeText, Tempo } from "@quarvel/core/utils/pure";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import Svg from "react-native-svg";
import { CHART_HEIGHT, nearestPoint, scaleOf } from "../scale";
import { text } from "../texts";
import { dayOf, type UsagePoint } from "../usage";
import { ChartLine, LINE_SHADOW_PIVOT_RADIUS } from "./ChartLine";
import { ChartTooltip } from "./ChartTooltip";
import { GRID_LABEL_WIDTH, LineChartGridLines } from "./LineChartGridLines";
import { CIRCLE_RADIUS, LineChartTickLabel } from "./LineChartTickLabel";

export interface UsageLine {
  name: string;
  color: string;
  dataPoints: UsagePoint[];
}

export interface TappedPoint {
  line: number;
  day: number;
}

interface LinechartProps {
  /** Of the same days; the first line is the whole, and sets the scale. */
  dataPointProps: UsageLine[];
  selectedLineIndex?: number;
  /** The day of the selected line that the tooltip tells of. */
  tooltipDay?: number;
  onTap: (point: TappedPoint) => void;
}

/** A marker on the top or the bottom line reaches beyond it. */
const BLEED = LINE_SHADOW_PIVOT_RADIUS;
/**
 * Where the first day stands, to the right of the grid labels. A wider label moves all the days.
 */
const FIRST_X = GRID_LABEL_WIDTH + Spacing["2XS"];
const TICKS_TOP = CHART_HEIGHT + Spacing.S;

/**
 * Words are joined by a single space, at which the tick label splits them again. The weekday names
 * are picked by getDay, so their list has to begin with Sunday.
 */
function tickText({ x }: UsagePoint): string {
  if (dayOf(x) === Tempo.today()) return text("usageChart.today");
  const date = new Date(x);
  return `${text("usageChart.weekdays").split(" ")[date.getDay()]} ${date.getDate()}`;
}

/**
 * The spoken form of a line, with each day and its amount, since the drawing says nothing to a
 * screen reader.
 */
const inWords = ({ name, dataPoints }: UsageLine) =>
  `${name}: ${dataPoints.map((point) => `${tickText(point)}, ${fileSizeText(point.y)}`).join("; ")}`;

export function Linechart({ dataPointProps: lines, selectedLineIndex, tooltipDay, onTap }: LinechartProps) {
  // Zero until the first layout, and nothing is drawn before that.
  const [width, setWidth] = useState(0);
  const days = lines[0]?.dataPoints ?? [];
  const { yOf, gridLines } = scaleOf(days);
  // Seven days have six gaps, and the last day stands one circle radius from the right edge so
  // that its label fits. A single day would divide by zero without the minimum of 1.
  const dayWidth = (width - FIRST_X - CIRCLE_RADIUS) / Math.max(1, days.length - 1);
  const xOf = (day: number) => FIRST_X + day * dayWidth;
  // First index is the line, second the day, the same pair that onTap reports. The SVG is moved up
  // by BLEED and its viewBox starts at -BLEED, so y here counts from the top of the chart view
  // too.
  const spots = lines.map(({ dataPoints }) => dataPoints.map(({ y }, day) => ({ x: xOf(day), y: yOf(y) })));

  // Without a selection, the whole is the line that is read out.
  const shown = lines[selectedLineIndex ?? 0];
  // Compared with undefined because day 0 is a day like the others. A tooltip day that the line
  // does not have gives no tooltip.
  const tapped = tooltipDay === undefined ? undefined : shown?.dataPoints[tooltipDay];
  // The selected line carries its marker here while the tooltip is open; the other lines keep
  // theirs on the last day.
  const tappedSpot = tapped && spots[selectedLineIndex ?? 0]?.[tooltipDay ?? 0];

  // The location is relative to the view that was touched. The layer with the drawing takes no
  // pointer events, so that is the chart itself and the numbers match the spots.
  function tap({ nativeEvent }: GestureResponderEvent) {
    const point = nearestPoint(spots, { x: nativeEvent.locationX, y: nativeEvent.locationY });
    if (point) onTap(point);
  }

  return (
    // A press does not tell where it was in a browser; the responder does.
    <View
      accessible
      role="img"
      accessibilityLabel={shown && inWords(shown)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderRelease={tap}
      style={styles.chart}
    >
      {width > 0 && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LineChartGridLines lines={gridLines} />
          <Svg
            width={width}
            height={CHART_HEIGHT + 2 * BLEED}
            viewBox={`0 ${-BLEED} ${width} ${CHART_HEIGHT + 2 * BLEED}`}
            style={styles.lines}
          >
            {spots.map((ofLine, index) => (
              <ChartLine
                key={index}
                spots={ofLine}
                color={lines[index]?.color ?? ""}
                isFaded={selectedLineIndex !== undefined && index !== selectedLineIndex}
                pivot={(index === selectedLineIndex && tappedSpot) || ofLine.at(-1)}
              />
            ))}
          </Svg>
          {days.map((point, day) => (
            <LineChartTickLabel
              key={point.x}
              x={xOf(day)}
              y={TICKS_TOP}
              text={tickText(point)}
              isSelected={day === tooltipDay}
            />
          ))}
          {shown && tapped && tappedSpot && (
            <ChartTooltip
              spot={tappedSpot}
              chartWidth={width}
              name={shown.name}
              amount={fileSizeText(tapped.y)}
              color={shown.color}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: TICKS_TOP + 2 * CIRCLE_RADIUS, marginHorizontal: Spacing.M },
  lines: { position: "absolute", top: -BLEED },
});
