/*
 * Draws one button from a screen's options, or nothing when they don't suffice for one. Its colour
 * is the surrounding header's, else the theme's, and a muted one while it is disabled.
 */
import type { HeaderRightButtonProps } from "@quarvel/frame/navigation/headers/registry";
import { Text } from "@quarvel/ui/design-system/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { HeaderLookContext } from "./headerLook";
import { headerTestIds } from "./headerTestIds";

/**
 * Also the button's right margin, so the touch area ends exactly where the margin does.
 */
const TOUCH_MARGIN = 10;

/** One button of a screen's own: an icon, or a text when there is none. */
export function HeaderRightButton({
  text,
  onPress,
  style,
  disabled,
  maxFontSizeMultiplier = 1,
  Icon,
}: HeaderRightButtonProps) {
  const colors = useColors();
  const { color = colors.HIGH_EMPHASIS } = useContext(HeaderLookContext);
  // An icon needs a handler or a text, a text button needs both. So a "Save" without `onPress`
  // isn't drawn, while an icon with only a text is, though a press does nothing.
  const isDrawn = Icon ? onPress || text : onPress && text;
  if (!isDrawn) return null;

  // Being disabled beats the header's colour too, but a text's `style` is applied later and can
  // override either.
  const contentColor = disabled ? colors.MEDIUM_EMPHASIS : color;
  return (
    <Pressable
      testID={Icon ? undefined : headerTestIds.headerCancelBtn}
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      hitSlop={TOUCH_MARGIN}
      style={styles.button}
    >
      {Icon ? (
        <Icon width={Spacing.L} height={Spacing.L} color={contentColor} />
      ) : (
        <Text
          styleName="bodyBaseMedium"
          text={text}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          customStyle={[{ color: contentColor }, style]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: Spacing.L, justifyContent: "center", marginRight: TOUCH_MARGIN },
});
