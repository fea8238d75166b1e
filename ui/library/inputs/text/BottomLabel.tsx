import { Text } from "@quarvel/ui/design-system/text";
import { fieldStyles } from "@quarvel/ui/design-system/text-field";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ExclamationIconSvg } from "@quarvel/ui/library/info-banner";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type BottomLabelProps = {
  errorsMessage?: string;
  /** The hint, as long as there is no error to tell or the customer is typing. */
  bottomLabel?: string;
  isFocus?: boolean;
  textCustomStyle?: StyleProp<TextStyle>;
  customBottomLabelContainerStyle?: StyleProp<ViewStyle>;
  useErrorIcon?: boolean;
  iconContainerStyle?: StyleProp<ViewStyle>;
};

/** The line under a field: what is wrong, else what helps. */
export function BottomLabel({
  errorsMessage,
  bottomLabel,
  isFocus = false,
  textCustomStyle,
  customBottomLabelContainerStyle,
  useErrorIcon = false,
  iconContainerStyle,
}: BottomLabelProps) {
  const color = useColors(errorsMessage ? "textUrgent" : "textBodySubtle");
  const text = isFocus ? bottomLabel : errorsMessage || bottomLabel;
  if (!text) return null;
  return (
    <View
      testID="bottomLabelTestId"
      style={[fieldStyles.note, styles.container, customBottomLabelContainerStyle]}
    >
      {useErrorIcon && (
        <View testID="exclamationIconTestId" style={iconContainerStyle}>
          <ExclamationIconSvg customStyle={styles.icon} />
        </View>
      )}
      <Text text={text} styleName="bodyXsRegular" customStyle={[styles.text, { color }, textCustomStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
});
