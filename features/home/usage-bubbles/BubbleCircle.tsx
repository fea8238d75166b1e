import { useId } from "react";
import { StyleSheet } from "react-native";
import Svg, { Circle, Defs, LinearGradient, Stop } from "react-native-svg";

interface BubbleCircleProps {
  size: number;
  color: string;
  /** At the top and at the bottom. */
  overlayGradientColors: [string, string];
  overlayGradientOpacity: number;
}

export function BubbleCircle({
  size,
  color,
  overlayGradientColors,
  overlayGradientOpacity,
}: BubbleCircleProps) {
  // In a browser all drawings share their ids, and a gradient on a hidden page paints nothing.
  const id = `grad${useId()}`;
  const circle = { cx: size / 2, cy: size / 2, r: size / 2 };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0%" stopColor={overlayGradientColors[0]} stopOpacity={overlayGradientOpacity} />
          <Stop offset="100%" stopColor={overlayGradientColors[1]} stopOpacity={overlayGradientOpacity} />
        </LinearGradient>
      </Defs>
      <Circle {...circle} fill={color} />
      <Circle {...circle} fill={`url(#${id})`} />
    </Svg>
  );
}
