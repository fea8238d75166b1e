/*
 * Draws a page's main button inside a box the caller can style. Button and label are overridden
 * separately: a button style swaps the primary variant for a frameless one and drops the built-in
 * shape, while a label style drops the named text style and the colour that the frame hands down.
 * Either can be given without the other.
 */
import { IS_ANDROID, setTestID } from "@quarvel/core/utils/pure";
import { ButtonFrame } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type PageButtonProps = {
  /**
   * Also goes into the button's test id; when it is absent or empty, a fixed name takes its place
   * there.
   */
  buttonText?: string;
  onPress?: () => void;
  /** Around the button. */
  setUpBodyStyle?: StyleProp<ViewStyle>;
  /** Stands in place of the button's whole style. */
  setUpButtonStyle?: StyleProp<ViewStyle>;
  /** Stands in place of the label's whole style. */
  buttonTextStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  /** Of the label. */
  testID?: string;
};

/** The action at the foot of a page. */
export function PageButton({
  buttonText,
  onPress,
  setUpBodyStyle,
  setUpButtonStyle,
  buttonTextStyle,
  accessibilityLabel,
  testID = "pageButtonText",
}: PageButtonProps) {
  return (
    <View style={setUpBodyStyle}>
      <ButtonFrame
        variant={setUpButtonStyle ? "frameless" : "primary"}
        accessibilityLabel={accessibilityLabel}
        testID={setTestID(buttonText || "pageButtonTouchableOpacity", "PageButton", "TouchableOpacity")}
        onPress={() => onPress?.()}
        shape={() => (setUpButtonStyle ? {} : styles.button)}
        style={setUpButtonStyle}
      >
        {(color) => (
          <TextWithStyle
            text={buttonText}
            styleName={buttonTextStyle ? null : "bodyMedium"}
            numberOfLines={1}
            testID={testID}
            customStyle={buttonTextStyle ?? { color }}
          />
        )}
      </ButtonFrame>
    </View>
  );
}

/**
 * The bottom margin is chosen once, when the module loads: 10 on Android, 30 on other platforms.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    marginTop: 10,
    marginHorizontal: 10,
    marginBottom: IS_ANDROID ? 10 : 30,
  },
});
