import { IS_ANDROID, setTestID } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

export type PageButtonProps = {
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
  const { QUARVEL_BLUE, WHITE } = useDeprecatedColors();
  return (
    <View style={setUpBodyStyle}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        testID={setTestID(buttonText || "pageButtonTouchableOpacity", "PageButton", "TouchableOpacity")}
        onPress={() => onPress?.()}
        style={setUpButtonStyle ?? [styles.button, { backgroundColor: QUARVEL_BLUE }]}
      >
        <TextWithStyle
          text={buttonText}
          numberOfLines={1}
          testID={testID}
          customStyle={buttonTextStyle ?? [styles.label, { color: WHITE }]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    marginTop: 10,
    marginHorizontal: 10,
    marginBottom: IS_ANDROID ? 10 : 30,
    borderRadius: 3,
  },
  label: { fontFamily: TovaneFonts.SANS_REGULAR, fontSize: 16, textAlign: "center" },
});
