/*
 * Draws a line across its parent as the top border of an empty view.
 */
import { BorderWidth, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

export function Divider() {
  return <View style={{ borderTopWidth: BorderWidth.md, borderTopColor: useColors("uiContainersStroke") }} />;
}
