import type { ReactNode } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";

export interface MaskProps {
  /** The outline of what stays visible, written like an SVG path in points; everything when absent. */
  path?: string;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps["pointerEvents"];
  testID?: string;
  children?: ReactNode;
}
