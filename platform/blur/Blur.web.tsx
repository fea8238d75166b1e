import type { ReactElement } from "react";
import { View, type ViewStyle } from "react-native";
import type { BlurProps } from "./types";

const TINTS = { light: "255, 255, 255", dark: "20, 28, 34", default: "200, 210, 216" };

export function Blur({ intensity = 50, tint = "default", style, children, testID }: BlurProps): ReactElement {
  const glass = {
    backdropFilter: `blur(${intensity / 5}px)`,
    backgroundColor: `rgba(${TINTS[tint]}, ${(intensity / 100) * 0.6})`,
  } as ViewStyle;
  return (
    <View style={[glass, style]} testID={testID}>
      {children}
    </View>
  );
}
