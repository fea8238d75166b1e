/*
 * Draws a back arrow without a caption, as a Pressable that is turned round as a whole. The
 * caller's container style can change the button's layout and customStyle the arrow's, while the
 * pressed opacity comes last and wins over both.
 */
import { translate } from "@quarvel/core/i18n";
import { Opacity, useDeprecatedColors } from "@quarvel/ui/theme";
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { backHitSlop } from "./backHitSlop";
import { RightArrow } from "./RightArrow";

interface BackButtonProps {
  onPress?: () => void;
  /**
   * An empty string counts as no label here and falls back to the translated "Back", unlike in
   * ArrowBackBtn.
   */
  accessibilityLabel?: string;
  /** Of the arrow. */
  customStyle?: StyleProp<ImageStyle>;
  containerCustomStyle?: StyleProp<ViewStyle>;
}

export function BackButton({
  onPress,
  accessibilityLabel,
  customStyle,
  containerCustomStyle,
}: BackButtonProps) {
  const { DARK_GREY } = useDeprecatedColors();
  return (
    <Pressable
      testID="backButton"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel || translate("headerIconsAccessibilitylabel.back")}
      onPress={onPress}
      hitSlop={backHitSlop}
      style={({ pressed }) => [styles.button, containerCustomStyle, pressed && styles.pressed]}
    >
      <RightArrow testID="backBtnImg" style={[styles.arrow, { tintColor: DARK_GREY }, customStyle]} />
    </Pressable>
  );
}

/** The status bar of a phone without a notch is not higher than this. */
const PLAIN_STATUS_BAR = 24;
/**
 * Worked out once, when the module loads. A top inset of 47 gives true and a margin of 15; 24 or
 * absent metrics give false and 25.
 */
const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR;

/**
 * The half turn applies to the button, so the arrow's own left margin shows on its right.
 */
const styles = StyleSheet.create({
  button: {
    width: 30,
    alignItems: "flex-end",
    paddingHorizontal: 21,
    marginTop: hasNotch ? 15 : 25,
    marginBottom: 10,
    transform: [{ rotate: "180deg" }],
  },
  pressed: { opacity: Opacity.L },
  arrow: { width: 9, height: 16, marginLeft: 10 },
});
