import { chosenState, useIsHeld } from "@quarvel/ui/design-system/press";
import { Opacity } from "@quarvel/ui/theme";
import type { ReactNode, Ref } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from "react-native";

export type TouchableProps = Omit<PressableProps, "style" | "children"> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** For what shows by itself that it was pressed. */
  withoutFeedback?: boolean;
  /** For what stands for something one can choose. */
  isChosen?: boolean;
  ref?: Ref<View>;
};

/** Anything of the older kit that takes presses: a button unless it says otherwise, faded while pressed. */
export function Touchable({ style, withoutFeedback = false, isChosen, disabled, ...rest }: TouchableProps) {
  const isHeld = useIsHeld();
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(isChosen)}
      {...rest}
      disabled={disabled || (isChosen !== undefined && isHeld)}
      style={({ pressed }) => [style, pressed && !withoutFeedback && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: Opacity.L } });
