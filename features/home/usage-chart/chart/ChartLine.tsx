/*
 * Draws one line of the chart as SVG: a fading area, the stroke over it and a marker on top. It
 * receives finished coordinates, in which y grows downwards, and does no scaling. Stroke and area
 * use the same curve, so the edge of the area lies exactly under the stroke.
 */
import { Opacity } from "@quarvel/ui/theme";
import { area, curveMonotoneX, line } from "d3-shape";
import { useId } from "react";
import { Circle, Defs, G, LinearGradient, Path, Stop } from "react-native-svg";
import { CHART_HEIGHT, type Spot } from "../scale";

const DEVICES_USAGE_STROKE_WIDTH = 3;
const GRADIENT_START_OPACITY = 0.18;
const GRADIENT_END_OPACITY = 0;
const LINE_PIVOT_RADIUS = 4;
/**
 * The chart also uses this as the room it leaves above and below its drawing area, so a larger
 * marker is not cut off.
 */
export const LINE_SHADOW_PIVOT_RADIUS = 9;
const LINE_SHADOW_PIVOT_OPACITY = 0.25;

const xOf = ({ x }: Spot) => x;
const yOf = ({ y }: Spot) => y;
// This curve never swings below zero or above the peak.
const strokeThrough = line(xOf, yOf).curve(curveMonotoneX);
/**
 * The area runs from the bottom of the chart, at CHART_HEIGHT, up to the line.
 */
const areaUnder = area(xOf, CHART_HEIGHT, yOf).curve(curveMonotoneX);

interface ChartLineProps {
  spots: Spot[];
  color: string;
  /** Another line is selected. */
  isFaded: boolean;
  /** Carries the marker. */
  pivot?: Spot;
}

export function ChartLine({ spots, color, isFaded, pivot }: ChartLineProps) {
  // Each line needs an id of its own, because url(#...) finds a gradient by id and a shared one
  // could give a line another's colour.
  const fillId = `usageFill${useId()}`;
  return (
    <G opacity={isFaded ? Opacity.XS : Opacity.SHOW}>
      <LineChartAreaGradientColor id={fillId} color={color} />
      <Path d={areaUnder(spots) ?? ""} fill={`url(#${fillId})`} />
      <Path
        d={strokeThrough(spots) ?? ""}
        fill="none"
        stroke={color}
        strokeWidth={DEVICES_USAGE_STROKE_WIDTH}
        strokeLinecap="round"
      />
      {pivot && <LineChartCirclePivot {...pivot} color={color} />}
    </G>
  );
}

/**
 * The percentages are of the filled area, not of the chart, so the colour is strongest at the
 * highest point of each line.
 */
const LineChartAreaGradientColor = ({ id, color }: { id: string; color: string }) => (
  <Defs>
    <LinearGradient id={id} x1="0%" x2="0%" y1="0%" y2="100%">
      <Stop offset="0%" stopColor={color} stopOpacity={GRADIENT_START_OPACITY} />
      <Stop offset="100%" stopColor={color} stopOpacity={GRADIENT_END_OPACITY} />
    </LinearGradient>
  </Defs>
);

const LineChartCirclePivot = ({ x, y, color }: Spot & { color: string }) => (
  <>
    <Circle cx={x} cy={y} r={LINE_SHADOW_PIVOT_RADIUS} fill={color} opacity={LINE_SHADOW_PIVOT_OPACITY} />
    <Circle cx={x} cy={y} r={LINE_PIVOT_RADIUS} fill={color} />
  </>
);
