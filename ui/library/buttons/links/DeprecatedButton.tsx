/*
 * Draws a bordered button whose wording and text colour depend on whether it is disabled. The
 * label and colour are settled first, then handed to the design system's frame, which takes the
 * press handler and the disabled state, and to the text inside it. Both test ids derive from one
 * testID, so the text's id is the button's with a suffix.
 */
import { ButtonFrame } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontsFamily, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { getDeprecatedButtonTestId, getDeprecatedButtonTextTestId } from "./testIds";

type DeprecatedButtonProps = {
  text?: string;
  onPress?: () => void;
  colors: { textColor: string; backgroundColor: string; borderColor: string; disabledTextColor?: string };
  disabled?: boolean;
  disabledText?: string;
  testID?: string;
  numberOfLines?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last in the label's style, so a colour set here beats both text colours above.
   */
  overrideTextStyle?: StyleProp<TextStyle>;
};

/** A framed text button in the caller's colours. */
export function DeprecatedButton({
  text,
  onPress,
  colors,
  disabled = false,
  disabledText,
  testID,
  numberOfLines,
  accessibilityLabel,
  style,
  overrideTextStyle,
}: DeprecatedButtonProps) {
  const isDisabled = disabled === true;
  // Disabled with text "Save" and disabledText "Saved" it shows "Saved"; without a disabledText,
  // or with an empty one, it stays "Save". The colour on the next line falls back in the same way.
  const label = (isDisabled && disabledText) || text;
  const color = (isDisabled && colors.disabledTextColor) || colors.textColor;
  return (
    <ButtonFrame
      variant="frameless"
      accessibilityLabel={accessibilityLabel ?? label}
      aria-disabled={!!disabled}
      testID={getDeprecatedButtonTestId(testID)}
      disabled={isDisabled}
      onPress={() => onPress?.()}
      shape={() => styles.box}
      style={[{ backgroundColor: colors.backgroundColor, borderColor: colors.borderColor }, style]}
    >
      {() => (
        <TextWithStyle
          accessible={false}
          text={label}
          numberOfLines={numberOfLines}
          testID={getDeprecatedButtonTextTestId(testID)}
          customStyle={[styles.label, { color }, overrideTextStyle]}
        />
      )}
    </ButtonFrame>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.M, borderWidth: 1 },
  label: { fontFamily: FontsFamily.SANS_MEDIUM, fontSize: FontSize.M, textAlign: "center" },
});
