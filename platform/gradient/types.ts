import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface GradientProps {
  colors: readonly string[];
  /** Where each colour stands, 0 to 1; evenly when absent. */
  locations?: readonly number[];
  /** From the top (0, 0) to the bottom (0, 1) when absent. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
  pointerEvents?: "none" | "box-none" | "box-only" | "auto";
}
