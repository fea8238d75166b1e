/*
 * Shows an error as an icon and a text in one row, both in the theme's red.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type ErrorIconMessageProps = {
  /**
   * Without it the row and its icon are still drawn, so the caller decides whether there is an
   * error to show.
   */
  errorText?: string;
  /**
   * Applied after the row's own style, so it wins where both set the same property.
   */
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ErrorIconMessage({ errorText, customStyle, testID }: ErrorIconMessageProps) {
  const { RED } = useColors();
  return (
    <View testID={testID} style={[styles.row, customStyle]}>
      <MyQuarvelIcons.ExclamationCircleFilled colorKey="RED" />
      <TextWithStyle styleName="bodyMedium" text={errorText} customStyle={[styles.text, { color: RED }]} />
    </View>
  );
}

/**
 * Shrinking lets a long text wrap inside the row and not push past its end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  text: { flexShrink: 1, marginStart: Spacing.S },
});
