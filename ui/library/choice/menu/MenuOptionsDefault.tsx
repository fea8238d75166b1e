import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { MenuOptions, type MenuOptionsProps } from "./MenuOptions";

/** In a picker the option is told its place and its state directly. */
type CardProps = Pick<MenuOptionsProps, "index" | "isSelected" | "onPress">;

type MenuOptionsDefaultProps = CardProps & {
  leftText?: TextWithStyleProps;
  rightText?: TextWithStyleProps;
  /** Of the row with both texts. */
  customStyle?: StyleProp<ViewStyle>;
  /** Under the texts. */
  children?: ReactNode;
  menuOptionsProps?: MenuOptionsProps;
};

/** Something to choose and what it costs, such as a capacity. */
export function MenuOptionsDefault({
  leftText,
  rightText,
  customStyle,
  children,
  menuOptionsProps,
  ...card
}: MenuOptionsDefaultProps) {
  return (
    <MenuOptions {...card} {...menuOptionsProps}>
      <View style={[styles.row, customStyle]}>
        {leftText && (
          <TextWithStyle
            styleName="bodyMedium"
            {...leftText}
            customStyle={[styles.left, leftText.customStyle]}
          />
        )}
        {rightText && (
          <TextWithStyle
            styleName="bodyMedium"
            {...rightText}
            customStyle={[styles.right, rightText.customStyle]}
          />
        )}
      </View>
      {children}
    </MenuOptions>
  );
}
// Pickers know their cards by this name.
MenuOptionsDefault.displayName = "MenuOptionsDefault";

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between" },
  left: { flex: 1, marginRight: Spacing.M, textAlign: "left" },
  right: { flex: 1, textAlign: "right" },
});
