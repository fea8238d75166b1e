/*
 * Draws a full-width pressable row with a text and an icon at its far end. Unlike Button and
 * ButtonWithIcon it sends no analytics, so a caller who wants a press reported must do so in
 * onPress.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type ButtonWithIconRightProps = {
  text?: string;
  icon?: ReactNode;
  onPress?: () => void;
  textID?: string;
  buttonID?: string;
  /**
   * Set on the icon's view unchanged, whereas textID and buttonID go through getGeneratedTestID
   * first.
   */
  iconID?: string;
  bttnAccessibilityLabel?: string;
  textCustomStyle?: StyleProp<TextStyle>;
  iconCustomStyle?: StyleProp<ViewStyle>;
};

/** A row as wide as the page: words at its start, an icon at its end. */
export function ButtonWithIconRight({
  text,
  icon,
  onPress,
  textID,
  buttonID,
  iconID,
  bttnAccessibilityLabel,
  textCustomStyle,
  iconCustomStyle,
}: ButtonWithIconRightProps) {
  return (
    <View style={styles.container}>
      <Touchable
        accessibilityLabel={bttnAccessibilityLabel}
        testID={getGeneratedTestID(buttonID)}
        onPress={() => onPress?.()}
        style={styles.row}
      >
        <TextWithStyle
          text={text}
          styleName="bodyMedium"
          accessibilityLabel={text}
          testID={getGeneratedTestID(textID)}
          customStyle={[styles.label, textCustomStyle]}
        />
        <View testID={iconID} style={iconCustomStyle}>
          {icon}
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The padding belongs to the outer view, so the space around the row does not react to presses.
 * The label may shrink, which keeps a long text from pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  container: { width: "100%", paddingVertical: Spacing.L, paddingHorizontal: Spacing.M },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  label: { flexShrink: 1 },
});
