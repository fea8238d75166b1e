/*
 * Draws a sheet of samples to look at: a line for each entry of the style table, so that a new
 * style appears by itself, then a passage with links and bold words, and a text held to one line.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { FormattedText } from "./FormattedText";
import { Text } from "./Text";
import { type TextStyleName, textStyles } from "./textStyles";

export default function TextSheet() {
  const background = useColors("uiRibbonBackgroundWhite");
  // Object.keys gives plain strings, hence the cast; the names come from the table itself, so none
  // falls back to the default.
  return (
    <View style={{ padding: Space.lg, gap: Space.xs, backgroundColor: background }}>
      {Object.keys(textStyles).map((name) => (
        <Text key={name} styleName={name as TextStyleName} text={`${name} $184.37`} />
      ))}
      <FormattedText
        text="By paying, you agree to the [[terms of service]] and **AutoPay** starts on [[Jul 16]]."
        textStyleKey="bodySmRegular"
      />
      <Text
        numberOfLines={1}
        text="One line only: whatever does not fit is cut at the end of the line with three dots"
      />
    </View>
  );
}
