/*
 * Draws a header button from text alone, in the theme's high emphasis colour and medium font. The
 * press area is the text plus its left padding, as no hit slop is set. The test ID is the same
 * whatever the text says, so two of these on one screen share it.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontsFamily, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet } from "react-native";

interface HeaderTextButtonProps {
  onPress?: () => void;
  text: string;
  /**
   * Left out, the visible text is read aloud; an empty string is kept as it is.
   */
  accessibilityLabel?: string;
}

/** Words as a header's button, such as "Cancel". */
export function HeaderTextButton({ onPress, text, accessibilityLabel }: HeaderTextButtonProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? text}
      testID={getGeneratedTestID("header_cancel_button")}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <TextWithStyle
        text={text}
        styleName="bodyMedium"
        customStyle={{ color: HIGH_EMPHASIS, fontFamily: FontsFamily.SANS_MEDIUM }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { paddingLeft: Spacing.M },
  pressed: { opacity: Opacity.L },
});
