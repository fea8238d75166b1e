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
  ref?: Ref<View>;
};

/** Anything of the older kit that takes presses: a button unless it says otherwise, faded while pressed. */
export function Touchable({ style, withoutFeedback = false, ...rest }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({ pressed }) => [style, pressed && !withoutFeedback && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: Opacity.L } });
