import type { ViewStyle } from "react-native";

/** For the contents of a long list whose rows only stand below each other. */
export const stackedRows: ViewStyle = {};

/** On phones a list draws its further rows by a timer of its own. */
export function keepListsDrawing(): void {}
