/*
 * Offers one round dot in two forms, SVG markup and a component.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Circle } from "react-native-svg";

interface IconProps {
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Centre and radius of 2 fill the 4 by 4 box to its edges. The markup below repeats these numbers,
 * so change both together.
 */
const DOT = { cx: 2, cy: 2, r: 2 };

export const bulletPoint = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4" viewBox="0 0 4 4"><circle cx="2" cy="2" r="2" fill="${color}"/></svg>`;

export const bulletPointIcon = (color: string, style?: StyleProp<ViewStyle>) => (
  <SvgText xml={bulletPoint(color)} style={style} testID="bulletPointIcon" />
);

export function BulletPointIcon({ fill, style }: IconProps) {
  // Read even when fill is given, as hooks may not be conditional.
  const usual = useColors("HIGH_EMPHASIS");
  return (
    <Svg aria-hidden width={4} height={4} viewBox="0 0 4 4" style={style}>
      <Circle {...DOT} fill={fill ?? usual} />
    </Svg>
  );
}
