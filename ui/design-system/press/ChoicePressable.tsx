import type { Ref } from "react";
import { Pressable, type PressableProps, type View } from "react-native";
import { useIsHeld } from "./HeldWhileSent";
import { pressedBySpace } from "./surface";

const STATE = {
  switch: "aria-checked",
  checkbox: "aria-checked",
  radio: "aria-checked",
  tab: "aria-selected",
} as const;

type ChoicePressableProps = Omit<PressableProps, "role" | "accessibilityRole"> & {
  kind: keyof typeof STATE;
  isOn: boolean;
  ref?: Ref<View>;
};

/** The press area of what is on or off, chosen or not; screen readers are told which. */
export function ChoicePressable({ kind, isOn, onPress, disabled, ...rest }: ChoicePressableProps) {
  const isHeld = useIsHeld();
  const isDisabled = disabled || isHeld;
  return (
    <Pressable
      {...pressedBySpace(isDisabled ? undefined : onPress)}
      {...{ [STATE[kind]]: isOn }}
      {...rest}
      accessibilityRole={kind}
      disabled={isDisabled}
      onPress={onPress}
    />
  );
}
