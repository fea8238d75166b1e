/*
 * Draws a left arrow of fixed size in the given colour, or in the theme's blue when none is given.
 * It is hidden from screen readers, so the pressable around it has to carry the label, as in
 * TryQuarvelTutorial.
 */
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

interface BackArrowProps {
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
}

export function BackFunctionalArrowIcon({ color, customStyle }: BackArrowProps) {
  const { BLUE } = useColors();
  return (
    <Svg
      testID="leftArrowTestID"
      width={24}
      height={24}
      viewBox="0 0 24 24"
      fill="none"
      aria-hidden
      style={customStyle}
    >
      <Path
        fillRule="evenodd"
        clipRule="evenodd"
        d="M10.7 4.3a1 1 0 0 1 0 1.4L5.4 11H21a1 1 0 1 1 0 2H5.4l5.3 5.3a1 1 0 0 1-1.4 1.4l-7-7a1 1 0 0 1 0-1.4l7-7a1 1 0 0 1 1.4 0Z"
        fill={color ?? BLUE}
      />
    </Svg>
  );
}
