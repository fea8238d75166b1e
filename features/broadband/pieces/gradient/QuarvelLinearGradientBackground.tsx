import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";

export const QuarvelLinearGradientBackgroundDirection = { VERTICAL: 0, HORIZONTAL: 1 } as const;
type Direction =
  (typeof QuarvelLinearGradientBackgroundDirection)[keyof typeof QuarvelLinearGradientBackgroundDirection];

/** Where a gradient begins and ends, as shares of its box. */
const quarvelLinearGradientBackgroundDirectionPropsAssoc = {
  [QuarvelLinearGradientBackgroundDirection.VERTICAL]: { x1: "0", y1: "0", x2: "0", y2: "1" },
  [QuarvelLinearGradientBackgroundDirection.HORIZONTAL]: { x1: "0", y1: "0", x2: "1", y2: "0" },
};

interface QuarvelLinearGradientBackgroundProps {
  /** Two colours, or one for an even ground; nothing is drawn without any. */
  gradientColorsKey?: readonly ThemeColorKey[];
  direction?: Direction;
  testID?: string;
}

/** Fills its parent. */
export function QuarvelLinearGradientBackground(props: QuarvelLinearGradientBackgroundProps) {
  const { gradientColorsKey = [], direction = QuarvelLinearGradientBackgroundDirection.VERTICAL } = props;
  const colors = useColors();
  const [from, to = from] = gradientColorsKey;
  if (!from || !to) return null;
  // A browser looks a gradient up in the whole page, which may hold others.
  const id = `grad-${from}-${to}-${direction}`;
  return (
    <Svg testID={props.testID} width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} {...quarvelLinearGradientBackgroundDirectionPropsAssoc[direction]}>
          <Stop offset="0" stopColor={colors[from]} stopOpacity="1" />
          <Stop offset="1" stopColor={colors[to]} stopOpacity="1" />
        </LinearGradient>
      </Defs>
      <Rect x="0" y="0" width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
