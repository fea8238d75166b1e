/*
 * Joins the words, the optional state label and the track into one pressable switch. A press works
 * out the opposite of the state shown, stores it and reports it; the new state then flows down to
 * label and track. When the owner gives a value, that value is shown and a press is no more than a
 * request.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Lockup } from "./Lockup";
import { StateLabel } from "./StateLabel";
import { Track } from "./Track";
import type { ToggleVariation } from "./toggleVariations";

export type ToggleBaseProps = {
  variation?: ToggleVariation;
  title?: string;
  subtitle?: string;
  /** Given, the owner holds the state and changes it in `onValueChange`. */
  value?: boolean;
  /**
   * Read on the first render only; a later change does not move the switch.
   */
  defaultValue?: boolean;
  /**
   * Receives the state asked for, not the one being left.
   */
  onValueChange?: (value: boolean) => void;
  /** Says on or off in words too. */
  hasLabel?: boolean;
  disabled?: boolean;
  testID?: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  /** Names a switch that has no title of its own. */
  accessibilityLabel?: string;
};

export function ToggleBase({
  variation,
  title,
  subtitle,
  value,
  defaultValue = false,
  onValueChange,
  hasLabel = false,
  disabled = false,
  testID,
  containerCustomStyle,
  accessibilityLabel,
}: ToggleBaseProps) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  // Only null and undefined fall through to the switch's own state; a false from the owner counts
  // as a value.
  const isOn = value ?? ownValue;

  const flip = () => {
    // Stored even while an owner holds the state, but not read as long as a value is given.
    setOwnValue(!isOn);
    onValueChange?.(!isOn);
  };

  // The whole row is the control, so a press on the words flips it too. The name is the given
  // label, or else the words that exist, as in "Schedule, Every night"; with neither it stays
  // undefined rather than empty.
  return (
    <ChoicePressable
      kind="switch"
      isOn={isOn}
      disabled={disabled}
      onPress={flip}
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? ([title, subtitle].filter(Boolean).join(", ") || undefined)}
      hitSlop={Space.xs}
      style={[styles.container, containerCustomStyle]}
    >
      <Lockup title={title} subtitle={subtitle} variation={variation} />
      <View style={styles.switch}>
        {hasLabel && <StateLabel isOn={isOn} variation={variation} disabled={disabled} />}
        <Track isOn={isOn} disabled={disabled} variation={variation} />
      </View>
    </ChoicePressable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Space.md },
  switch: { flexDirection: "row", alignItems: "center", flexShrink: 0, gap: Space.xs },
});
