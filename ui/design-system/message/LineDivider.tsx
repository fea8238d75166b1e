import { useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";

/** A hairline; its length and thickness come with its styles. */
export function LineDivider({ styles }: { styles?: StyleProp<ViewStyle> }) {
  const backgroundColor = useColors("uiGenericStrokeOpaque");
  return <View style={[{ backgroundColor }, styles]} />;
}
