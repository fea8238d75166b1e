import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { SCREEN_WIDTH, TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";

export type PageButtonFixedProps = {
  buttonText?: string;
  onPress?: () => void;
  customStyle?: StyleProp<ViewStyle>;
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
  accessibilityRole,
  accessibilityLabel,
}: PageButtonFixedProps) {
  const { ALWAYS_BLUE, ALWAYS_WHITE } = useDeprecatedColors();
  return (
    <Touchable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.()}
      style={[styles.button, { backgroundColor: ALWAYS_BLUE }, customStyle]}
    >
      <TextWithStyle
        text={buttonText}
        customStyle={[styles.label, { color: ALWAYS_WHITE }, customLabelStyle]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: SCREEN_WIDTH - 100,
    height: 50,
    minHeight: 30,
    alignItems: "center",
    justifyContent: "center",
    marginTop: 8,
    borderRadius: 3,
  },
  label: { fontFamily: TovaneFonts.SANS_REGULAR, fontSize: 16, textAlign: "center" },
});
