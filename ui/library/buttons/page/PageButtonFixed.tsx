/*
 * Draws a page's main button at a width derived from the screen. Unlike PageButton, it goes on
 * handing over its own shape and label style when the caller passes styles.
 */
import { ButtonFrame } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SCREEN_WIDTH, Spacing } from "@quarvel/ui/theme";
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";

type PageButtonFixedProps = {
  buttonText?: string;
  onPress?: () => void;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the frame's colour, so it can change the colour of the label too.
   */
  customLabelStyle?: StyleProp<TextStyle>;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
};

/** The action at the foot of a page, always equally wide. */
export function PageButtonFixed({
  buttonText,
  onPress,
  customStyle,
  customLabelStyle,
  accessibilityRole = "button",
  accessibilityLabel,
}: PageButtonFixedProps) {
  return (
    <ButtonFrame
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.()}
      shape={() => styles.button}
      style={customStyle}
    >
      {(color) => (
        <TextWithStyle
          text={buttonText}
          styleName="bodyMedium"
          customStyle={[styles.label, { color }, customLabelStyle]}
        />
      )}
    </ButtonFrame>
  );
}

/**
 * Worked out once, when the module loads: a screen width of 390 gives a button of 290.
 */
const styles = StyleSheet.create({
  button: { width: SCREEN_WIDTH - 100, minHeight: 50, padding: Spacing.XS, marginTop: 8 },
  label: { textAlign: "center" },
});
