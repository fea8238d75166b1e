/*
 * Draws a line as a coloured View; the caller's style comes last and can override its height and
 * colour.
 */
import { BorderWidth, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";

export function Divider({ style, testId }: { style?: StyleProp<ViewStyle>; testId?: string }) {
  const backgroundColor = useColors("uiGenericStrokeOpaque");
  return <View testID={testId} style={[{ height: BorderWidth.md, backgroundColor }, style]} />;
}
