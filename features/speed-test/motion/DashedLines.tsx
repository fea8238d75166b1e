/*
 * Draws a dashed line as an SVG that is exactly as large as the given box. The stroke is as thick
 * as the box's short side, in the theme's DISABLED colour unless another is given.
 */
import { useColors } from "@quarvel/ui/theme";
import Svg, { Line } from "react-native-svg";

interface DashedLineProps {
  width: number;
  height: number;
  color?: string;
  customStrokeSizes?: { dashSize: number; gapSize: number };
}

/**
 * Three units drawn and two left blank, repeating every five.
 */
const FINE = { dashSize: 3, gapSize: 2 };

/**
 * A stroke spreads evenly to both sides of its path, so the path runs through the middle: with a
 * width of 2 it lies at x = 1 and covers 0 to 2.
 */
export function VerticalDashedLine({ width, height, color, customStrokeSizes = FINE }: DashedLineProps) {
  const { DISABLED } = useColors();
  const { dashSize, gapSize } = customStrokeSizes;
  return (
    <Svg width={width} height={height}>
      <Line
        x1={width / 2}
        x2={width / 2}
        y2={height}
        stroke={color ?? DISABLED}
        strokeWidth={width}
        strokeDasharray={`${dashSize}, ${gapSize}`}
      />
    </Svg>
  );
}

export function HorizontalDashedLine({ width, height, color, customStrokeSizes = FINE }: DashedLineProps) {
  const { DISABLED } = useColors();
  const { dashSize, gapSize } = customStrokeSizes;
  return (
    <Svg width={width} height={height}>
      <Line
        y1={height / 2}
        y2={height / 2}
        x2={width}
        stroke={color ?? DISABLED}
        strokeWidth={height}
        strokeDasharray={`${dashSize}, ${gapSize}`}
      />
    </Svg>
  );
}
