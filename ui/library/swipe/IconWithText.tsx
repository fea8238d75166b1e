/*
 * Sets an icon beside a column that holds a title with a text under it. The icon's box keeps its
 * size even when no icon is given, so the words start at the same place either way. The column
 * takes the width that is left.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type IconWithTextProps = {
  icon?: ReactNode;
  text?: string;
  title?: string;
  testId?: string;
  /**
   * Also gives the row the role of a group; without it, or with an empty string, the row has no
   * role.
   */
  accessibilityLabel?: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  iconCustomStyle?: StyleProp<ViewStyle>;
  titleCustomStyle?: StyleProp<TextStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
};

export function IconWithText({
  icon,
  text,
  title,
  testId,
  accessibilityLabel,
  containerCustomStyle,
  iconCustomStyle,
  titleCustomStyle,
  textCustomStyle,
}: IconWithTextProps) {
  const { HIGH_EMPHASIS } = useColors();
  // Shared by title and text, and placed ahead of titleCustomStyle and textCustomStyle so that
  // either can replace the colour.
  const words = [styles.text, { color: HIGH_EMPHASIS }];
  return (
    <View
      testID={testId}
      accessibilityLabel={accessibilityLabel}
      role={accessibilityLabel ? "group" : undefined}
      style={[styles.row, containerCustomStyle]}
    >
      <View style={[styles.icon, iconCustomStyle]}>{icon}</View>
      <View style={styles.texts}>
        <TextWithStyle
          text={title}
          accessibilityLabel={title}
          styleName="bodyMedium"
          customStyle={[words, titleCustomStyle]}
        />
        <TextWithStyle
          text={text}
          accessibilityLabel={text}
          styleName="bodySmRegular"
          customStyle={[words, textCustomStyle]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.M,
  },
  icon: { width: Spacing.L, height: Spacing.L, alignSelf: "flex-start" },
  texts: { flex: 1 },
  text: { width: "100%", paddingStart: Spacing.S },
});
