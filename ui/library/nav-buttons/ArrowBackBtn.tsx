/*
 * Draws a left-pointing back arrow with an optional caption, both inside one Pressable so that
 * either takes the press. The arrow and caption share one colour, though customImageStyle comes
 * last and can change the arrow's tint, size or rotation.
 */
import { translate } from "@quarvel/core/i18n";
import { scaleTextStyle, useTextScale } from "@quarvel/ui/design-system/text";
import { MAX_FONT_SIZE_MULTIPLIER, Opacity, TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, Text } from "react-native";
import { backHitSlop } from "./backHitSlop";
import { RightArrow } from "./RightArrow";

interface ArrowBackBtnProps {
  onPress?: () => void;
  /** A caption beside the arrow. */
  btnText?: string;
  accessibilityLabel?: string;
  customImageStyle?: StyleProp<ImageStyle>;
}

export function ArrowBackBtn({ onPress, btnText, accessibilityLabel, customImageStyle }: ArrowBackBtnProps) {
  const { UI_BLACK } = useDeprecatedColors();
  // One limit goes both to the hook and to the Text, so the scaled style and the font scaling keep
  // the same maximum.
  const scaling = { maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER };
  const scale = useTextScale(scaling);
  // A missing or empty caption is filtered out: "Account" gives "Back, Account", none gives just
  // "Back". The caller's label replaces this one even when it is an empty string.
  const ownLabel = [translate("headerIconsAccessibilitylabel.back"), btnText].filter(Boolean).join(", ");
  return (
    <Pressable
      testID="backButton"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? ownLabel}
      onPress={onPress}
      hitSlop={backHitSlop}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <RightArrow style={[styles.arrow, { tintColor: UI_BLACK }, customImageStyle]} />
      {!!btnText && (
        <Text {...scaling} style={scaleTextStyle([styles.caption, { color: UI_BLACK }], scale)}>
          {btnText}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * RightArrow's path points right; the half turn makes it point back.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center" },
  pressed: { opacity: Opacity.L },
  arrow: { width: 9, height: 16, transform: [{ rotate: "180deg" }] },
  caption: { marginLeft: 12, marginBottom: 4, fontFamily: TovaneFonts.SANS_REGULAR, fontSize: 16 },
});
