/*
 * Blurs what lies beneath with a CSS filter under a light tint.
 */
import type { ReactElement } from "react";
import { View, type ViewStyle } from "react-native";
import type { BlurProps } from "./types";

const GLASS = { backdropFilter: "blur(10px)", backgroundColor: "rgba(200, 210, 216, 0.3)" } as ViewStyle;

export function Blur({ style }: BlurProps): ReactElement {
  // The caller's style comes last and wins.
  return <View style={[GLASS, style]} />;
}
