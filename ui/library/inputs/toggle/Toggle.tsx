/*
 * Draws a state word and a switch side by side, both from isSwitchOn, which the caller owns. A
 * press only reports the opposite state through onValueChange; the switch moves when the caller
 * passes the new value back. The word is hidden from screen readers, and the switch carries the
 * accessible name, which falls back to the label, itself chosen by the state when none is given.
 */
import { IS_IOS } from "@quarvel/core/utils/pure";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Track } from "@quarvel/ui/design-system/toggle";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { translate } from "./texts";

export type ToggleProps = {
  /**
   * Left out, it counts as off, so a press then asks for true each time.
   */
  isSwitchOn?: boolean;
  /** Told the state that the customer asks for. */
  onValueChange?: (isOn: boolean) => void;
  /**
   * Blocks the press and dims the word and the switch.
   */
  disabled?: boolean;
  /** The state in words. */
  label?: string;
  /**
   * Without it the track is the theme's BLUE when on.
   */
  trackColorOn?: string;
  /**
   * Without it the track is GRAY_600 when off.
   */
  trackColorOff?: string;
  /**
   * Wins in every state. Without it, only a disabled switch on iOS gets a half-clear white knob;
   * otherwise undefined leaves the color to the track.
   */
  thumbColor?: string;
  testID?: string;
  /** Of the switch. */
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the label's styles, so it can override the color and the dimming.
   */
  customLabelStyle?: StyleProp<TextStyle>;
  /** What is switched; screen readers say the state themselves. */
  accessibilityLabel?: string;
};

/** A switch with its state in words. */
export function Toggle({
  isSwitchOn = false,
  onValueChange,
  disabled = false,
  label = translate(isSwitchOn ? "stateToggle.on" : "stateToggle.off"),
  trackColorOn,
  trackColorOff,
  thumbColor,
  testID,
  customStyle,
  customLabelStyle,
  accessibilityLabel = label,
}: ToggleProps) {
  const { BLUE, GRAY_600, HIGH_EMPHASIS, TRANSP_WHITE_60 } = useColors();
  // False when enabled, which style arrays skip. It goes on the label and the switch separately,
  // so either custom style can override it.
  const dimmed = disabled && styles.dimmed;
  return (
    <View aria-disabled={disabled || undefined} style={styles.row}>
      <TextWithStyle
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        text={label}
        styleName="bodySmRegular"
        customStyle={[styles.label, { color: HIGH_EMPHASIS }, dimmed, customLabelStyle]}
      />
      <ChoicePressable
        kind="switch"
        isOn={isSwitchOn}
        disabled={disabled}
        onPress={() => onValueChange?.(!isSwitchOn)}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        hitSlop={Spacing.XS}
        style={[dimmed, customStyle]}
      >
        <Track
          isOn={isSwitchOn}
          disabled={disabled}
          onColor={trackColorOn ?? BLUE}
          offColor={trackColorOff ?? GRAY_600}
          knobColor={thumbColor ?? (IS_IOS && disabled ? TRANSP_WHITE_60 : undefined)}
        />
      </ChoicePressable>
    </View>
  );
}

/**
 * The label's least width and right alignment keep the switch from shifting when a short word
 * changes, as between "ON" and "OFF".
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { minWidth: 23, marginRight: Spacing.M, textAlign: "right" },
  dimmed: { opacity: Opacity.M },
});
