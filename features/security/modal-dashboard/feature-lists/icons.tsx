/*
 * Draws one and the same arrow shape in two ways: as SVG markup handed to SvgText, and as a
 * component built from react-native-svg. Both take the path from OPEN, so a change to it shows in
 * both.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

/** A square with an arrow that leaves it, on 20 by 20. */
const OPEN =
  "M4 3.5h5V5H4.5v10.5H15V11h1.5v5A1 1 0 0 1 15.5 17H4a1 1 0 0 1-1-1V4.5a1 1 0 0 1 1-1ZM11.5 3H17v5.5h-1.5V5.6l-6 6-1.1-1.1 6-6h-2.9V3Z";

export const open = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="20" height="20" viewBox="0 0 20 20"><path fill="${color}" d="${OPEN}"/></svg>`;

export const openIcon = (fill: string, style?: StyleProp<ViewStyle>) => (
  <SvgText xml={open(fill)} style={style} testID="advancedFeaturesOpenIcon" />
);

interface OpenIconProps {
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

export function OpenIcon({ fill, style }: OpenIconProps) {
  // The hook runs even when a fill is given, because hooks may not be called conditionally. The 20
  // by 20 shape is moved by 2 and 1, which centres it in 24 by 22.
  const usual = useColors("BLUE");
  return (
    <Svg aria-hidden width={24} height={22} viewBox="0 0 24 22" style={style}>
      <Path transform="translate(2 1)" fill={fill ?? usual} d={OPEN} />
    </Svg>
  );
}
