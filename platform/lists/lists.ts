import type { View, ViewStyle } from "react-native";

/** For the contents of a long list whose rows only stand below each other. */
export const stackedRows: ViewStyle = {};

/** On phones a list draws its further rows by a timer of its own. */
export function keepListsDrawing(): void {}

/** A `ref` for the view around a list that runs from right to left. Phones have no wheel. */
export function leaveWheelToPage(_view: View | null): (() => void) | undefined {
  return undefined;
}
