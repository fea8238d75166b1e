/*
 * A text button that passes its press to analytics and then to the caller. ButtonFrame supplies
 * the pressable frame, and the hooks from buttonTypes turn buttonType into one style for the
 * container and one for the label. The caller's own styles are applied after those, so they win.
 */
import { type ButtonAnalytics, type CustomAnalytics, sendAnalytics } from "@quarvel/core/analytics";
import { ButtonFrame } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { type ButtonType, MAX_FONT_SIZE_MULTIPLIER, Spacing } from "@quarvel/ui/theme";
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { ContainerButtonStyle, TextButtonStyle } from "./buttonTypes";

export type ButtonProps = {
  buttonType?: ButtonType;
  /**
   * Used only for the default testID: "pay" gives "analyticsButtonpay", no id gives
   * "analyticsButton".
   */
  buttonId?: string;
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  /** Whether a press is reported. */
  isAnalyticEnabled?: boolean;
  testID?: string;
  buttonAnalyticsParam?: ButtonAnalytics;
  customAnalyticsParams?: CustomAnalytics;
  textCustomStyle?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
};

/** Reports its press, then acts. */
export function Button({
  buttonType,
  buttonId = "",
  text,
  onPress,
  disabled = false,
  customStyle,
  accessibilityRole = "button",
  accessibilityLabel,
  isAnalyticEnabled = true,
  testID = `analyticsButton${buttonId}`,
  buttonAnalyticsParam,
  customAnalyticsParams,
  textCustomStyle,
  maxFontSizeMultiplier = MAX_FONT_SIZE_MULTIPLIER,
}: ButtonProps) {
  // Both are hooks in spite of their capitals, so they must stay at the top of the component and
  // run on every render. Without a buttonType they give a plain centred row and a blue label.
  const containerStyle = ContainerButtonStyle(buttonType);
  const labelStyle = TextButtonStyle(buttonType);
  return (
    <ButtonFrame
      variant="frameless"
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      onPress={() => {
        // Stays ahead of onPress, so the report has gone out even if the action leaves the screen
        // or throws.
        if (isAnalyticEnabled) sendAnalytics(buttonAnalyticsParam, customAnalyticsParams);
        onPress?.();
      }}
      shape={() => styles.container}
      style={[containerStyle, customStyle]}
    >
      {() => (
        <TextWithStyle
          text={text}
          styleName="bodyMedium"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          customStyle={[styles.label, labelStyle, textCustomStyle]}
        />
      )}
    </ButtonFrame>
  );
}

/**
 * The label's margin can be overridden by its type: ButtonType.TEXT sets margin 0, which takes
 * effect because labelStyle follows this style.
 */
const styles = StyleSheet.create({
  container: { flexDirection: "row", alignSelf: "stretch" },
  label: { margin: Spacing.M, textAlign: "center" },
});
