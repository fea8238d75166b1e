/*
 * Draws a horizontal line in the theme's container stroke colour, BorderWidth.md high.
 */
import { BorderWidth, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

export const Separator = () => (
  <View style={{ height: BorderWidth.md, backgroundColor: useColors().uiContainersStroke }} />
);
