/*
 * An icon button that works like Button: ButtonFrame takes the press, buttonType picks the
 * container and label styles, and analytics hears of the press before the caller does. The icon is
 * passed in ready-made, so buttonType does not colour it.
 */
import { type ButtonAnalytics, type CustomAnalytics, sendAnalytics } from "@quarvel/core/analytics";
import { ButtonFrame } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { type ButtonType, FontSize, FontsFamily, LineHeight } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ContainerButtonStyle, TextButtonStyle } from "./buttonTypes";

type ButtonWithIconProps = {
  buttonType?: ButtonType;
  buttonId?: string;
  icon?: ReactNode;
  iconCustomStyle?: StyleProp<ViewStyle>;
  /** Without it the icon stands alone, and the button needs an accessibility label. */
  text?: string;
  /**
   * One line unless the caller asks for more; the label can shrink to fit beside the icon.
   */
  numberOfLines?: number;
  textCustomStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  disabled?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Falls back to the text, so it matters most for a button that has none.
   */
  accessibilityLabel?: string;
  /** Whether a press is reported. */
  isAnalyticEnabled?: boolean;
  /**
   * Falls back to buttonId as it is, without the prefix that Button puts before it.
   */
  testID?: string;
  buttonAnalyticsParams?: ButtonAnalytics;
  customAnalyticsParams?: CustomAnalytics;
};

/** An icon, with words or without, that reports its press and then acts. */
export function ButtonWithIcon({
  buttonType,
  buttonId,
  icon,
  iconCustomStyle,
  text,
  numberOfLines = 1,
  textCustomStyle,
  onPress,
  disabled = false,
  customStyle,
  accessibilityLabel = text,
  isAnalyticEnabled = true,
  testID = buttonId,
  buttonAnalyticsParams,
  customAnalyticsParams,
}: ButtonWithIconProps) {
  // Hooks, so they may not move into the press handler or the render function below.
  const containerStyle = ContainerButtonStyle(buttonType);
  const labelStyle = TextButtonStyle(buttonType);
  return (
    <ButtonFrame
      variant="frameless"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      onPress={() => {
        // The order matters: the report must not depend on what onPress does to the screen.
        if (isAnalyticEnabled) sendAnalytics(buttonAnalyticsParams, customAnalyticsParams);
        onPress?.();
      }}
      shape={() => styles.container}
      style={[containerStyle, customStyle]}
    >
      {() => (
        <>
          <View style={iconCustomStyle}>{icon}</View>
          <TextWithStyle
            text={text}
            numberOfLines={numberOfLines}
            customStyle={[styles.label, labelStyle, textCustomStyle]}
          />
        </>
      )}
    </ButtonFrame>
  );
}

/**
 * The label spells out its font because the text gets no styleName. labelStyle comes later, so
 * ButtonType.TEXT replaces font values that it also sets. Its margin of 0 does not remove the 9.5
 * beside the icon, since React Native prefers marginLeft to margin.
 */
const styles = StyleSheet.create({
  container: { flexDirection: "row" },
  label: {
    flexShrink: 1,
    marginLeft: 9.5,
    fontFamily: FontsFamily.SANS_MEDIUM,
    fontSize: FontSize.M,
    lineHeight: LineHeight.M,
    letterSpacing: 0.25,
  },
});
