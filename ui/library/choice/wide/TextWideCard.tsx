/*
 * Draws one line of text inside a `WideCardWrapper`, which handles the border and the press.
 * `index`, `isSelected` and `onPress` travel through `card` to the wrapper, and `isSelected` also
 * picks the background here. Pickers recognise the component by its `displayName` and supply those
 * three properties.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontsFamily, useColors, useDeprecatedColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { WideCardWrapper, type WideCardWrapperProps } from "./WideCardWrapper";

type TextWideCardProps = Pick<WideCardWrapperProps, "index" | "isSelected" | "onPress" | "testID"> & {
  text?: string;
  /** Around the card. */
  customStyle?: StyleProp<ViewStyle>;
  /** Of the card's frame. */
  textContainerCustomStyle?: StyleProp<ViewStyle>;
  /** The text keeps its colour whatever this says. */
  textCustomStyle?: StyleProp<TextStyle>;
};

/** One line to choose. */
export function TextWideCard({
  text,
  testID,
  customStyle,
  textContainerCustomStyle,
  textCustomStyle,
  ...card
}: TextWideCardProps) {
  // The background comes before `textContainerCustomStyle` in the array, so a caller's background
  // wins in both states.
  const { FLOATING_CARD, UTILITY_BLUE } = useColors();
  const { UI_BLACK } = useDeprecatedColors();
  // `testID` goes to the outer view as it is and to the wrapper, which builds its own from it:
  // `own` becomes `own-innerWideCard-true` while selected.
  return (
    <View testID={testID || "TextWideCardID"} style={customStyle}>
      <WideCardWrapper
        {...card}
        testID={testID}
        customStyle={[
          { backgroundColor: card.isSelected ? UTILITY_BLUE : FLOATING_CARD },
          textContainerCustomStyle,
        ]}
      >
        <TextWithStyle
          text={text}
          testID="TextWideCard"
          accessibilityRole="text"
          customStyle={[styles.text, textCustomStyle, { color: UI_BLACK }]}
        />
      </WideCardWrapper>
    </View>
  );
}
// Pickers know their cards by this name.
TextWideCard.displayName = "TextWideCard";

const styles = StyleSheet.create({
  text: {
    marginTop: 18,
    marginBottom: 17,
    marginLeft: 16,
    fontFamily: FontsFamily.SANS_MEDIUM,
    fontSize: 18,
    fontWeight: "500",
  },
});
