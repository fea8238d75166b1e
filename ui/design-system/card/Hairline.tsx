import { BorderWidth, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/** Parts the rows of a card or a page. */
export const Hairline = () => (
  <View style={{ height: BorderWidth.md, backgroundColor: useColors("uiContainersStroke") }} />
);
