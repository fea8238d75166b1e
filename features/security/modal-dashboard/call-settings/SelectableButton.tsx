/*
 * Adapts a pressable to a radio row: it takes the checked flag from the accessibility state and
 * colours the ground while a finger is down.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import type { ReactNode } from "react";
import type { AccessibilityState, StyleProp, ViewStyle } from "react-native";

interface SelectableButtonProps {
  /** The ground while it is pressed. */
  underlayColor?: string;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
  children?: ReactNode;
}

/** A row of a list from which one is chosen. */
export default function SelectableButton({
  underlayColor,
  style,
  accessibilityState,
  ...row
}: SelectableButtonProps) {
  // Kind, isOn and style follow the spread, so the row's props cannot replace them. A checked
  // value of "mixed" or undefined counts as off.
  return (
    <ChoicePressable
      accessible
      {...row}
      kind="radio"
      isOn={accessibilityState?.checked === true}
      style={({ pressed }) => [style, pressed && { backgroundColor: underlayColor }]}
    />
  );
}
