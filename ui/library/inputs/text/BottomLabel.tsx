import { ExclamationIconSvg } from "@quarvel/ui/library/info-banner";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontWeight, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

export type BottomLabelProps = {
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
  const { RED } = useColors();
  const text = isFocus ? bottomLabel : errorsMessage || bottomLabel;
  if (!text) return null;
  return (
    <View testID="bottomLabelTestId" style={[styles.container, customBottomLabelContainerStyle]}>
      {useErrorIcon && (
        <View testID="exclamationIconTestId" style={iconContainerStyle}>
          <ExclamationIconSvg customStyle={styles.icon} />
        </View>
      )}
      <TextWithStyle
        text={text}
        styleName="bodySmRegular"
        customStyle={[styles.text, !!errorsMessage && [styles.error, { color: RED }], textCustomStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", gap: Spacing["2XS"], marginTop: Spacing["2XS"] },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
  error: { fontSize: FontSize.M, fontWeight: FontWeight.REGULAR, lineHeight: Spacing.L },
});
