/*
 * Lays its children over a radial gradient drawn with SVG. The drawing is positioned absolutely
 * behind them, so the children and the given style set the size, and the gradient fills it.
 */
import { type ReactNode, useId } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Defs, RadialGradient, Rect, Stop } from "react-native-svg";

interface RadialGradientBackgroundProps {
  /** From the middle to the edges. */
  colors: string[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function RadialGradientBackground({ colors, style, children }: RadialGradientBackgroundProps) {
  // The fill refers to the gradient by this id, so it must differ between instances. Characters
  // such as colons are stripped to keep the url(#...) reference plain.
  const id = `gradient${useId().replace(/\W/g, "")}`;
  // Two colours give the offsets 0 and 1, three give 0, 0.5 and 1. The lower bound of 1 keeps a
  // single colour from dividing 0 by 0.
  const stops = colors.map((color, index) => ({ color, offset: index / Math.max(colors.length - 1, 1) }));
  return (
    <View style={[{ overflow: "hidden" }, style]}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" fx="50%" fy="50%" r="50%">
            {stops.map(({ color, offset }) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}
