/*
 * Draws one line for each key of `textStyles`, labelled with that key, so a style added to the
 * theme shows up by itself. The last text nests a blue one to show two styles in one sentence.
 */
import { Spacing, type TextStyleKey, textStyles, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { TextWithStyle } from "./TextWithStyle";

export default function TextSheet() {
  const { FULL_WIDTH_CARD, BLUE } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.XS, backgroundColor: FULL_WIDTH_CARD }}>
      {Object.keys(textStyles).map((name) => (
        <TextWithStyle key={name} styleName={name as TextStyleKey} text={`${name} $184.37`} />
      ))}
      <TextWithStyle styleName="bodyRegular" text="Your plan ends on ">
        <TextWithStyle styleName="bodyMedium" text="July 16" customStyle={{ color: BLUE }} />
      </TextWithStyle>
    </View>
  );
}
