/*
 * Renders a text as a header for screen readers, with the same text as its label. `customStyle`
 * goes to the surrounding view, while `customTextStyle` and `testID` go to the text itself.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

type SelectionTitleProps = {
  text?: string;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** The heading over some cards to choose from. */
export function SelectionTitle({ text = "", customStyle, customTextStyle, testID }: SelectionTitleProps) {
  return (
    <View style={customStyle}>
      <TextWithStyle
        text={text}
        styleName="headingMdBold"
        accessibilityLabel={text}
        accessibilityRole="header"
        testID={testID}
        customStyle={customTextStyle}
      />
    </View>
  );
}
