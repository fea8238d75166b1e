/*
 * Describes what a blur takes: a style and nothing else.
 */
import type { StyleProp, ViewStyle } from "react-native";

export interface BlurProps {
  style?: StyleProp<ViewStyle>;
}
