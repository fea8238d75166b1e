import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, type Ref, useState } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { useButtonLook } from "./buttonLooks";
import type { ButtonVariant } from "./buttonState";

const BUTTON_ANIMATION_PARAMS = {
  damping: 7,
  mass: 0.4,
  stiffness: 130,
  overshootClamping: false,
  velocity: 0,
};
const BUTTON_SCALE_DEFAULT = 1;
const BUTTON_SCALE_PRESSED = 0.96;
const BUTTON_OPACITY_EXPONENT = 4;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** What text buttons and icon buttons have in common. */
export type CommonButtonProps = Omit<PressableProps, "style" | "children" | "disabled"> & {
  variant?: ButtonVariant;
  disabled?: boolean;
  /** Looks disabled and still takes presses: one of them says what is missing. */
  isIncomplete?: boolean;
  /** Laid over the button's frame. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

type ButtonFrameProps = CommonButtonProps & {
  /** Keeps its look and takes no presses. */
  isBusy?: boolean;
  /** The button's shape; told how wide the look's border is. */
  shape: (borderWidth: number) => ViewStyle;
  children: (contentColor: string) => ReactNode;
};

/** The pressable ground of a button, in the look of its variant and state. */
export function ButtonFrame({
  variant = "primary",
  disabled = false,
  isIncomplete = false,
  isBusy = false,
  shape,
  style,
  children,
  onPress,
  onPressIn,
  onPressOut,
  ...rest
}: ButtonFrameProps) {
  const [pressed, setPressed] = useState(false);
  const pressAnim = useSharedValue(BUTTON_SCALE_DEFAULT);
  const pressStyle = useAnimatedStyle(() => ({
    transform: [{ scale: pressAnim.value }],
    opacity: pressAnim.value ** BUTTON_OPACITY_EXPONENT,
  }));
  const {
    backgroundColor,
    borderColor,
    borderWidth = 0,
    contentColor,
  } = useButtonLook({
    variant,
    pressed,
    disabled: disabled || isIncomplete,
  });

  const give = (isPressed: boolean, tell: PressableProps["onPressIn"]) => (event: GestureResponderEvent) => {
    setPressed(isPressed);
    const scale = isPressed ? BUTTON_SCALE_PRESSED : BUTTON_SCALE_DEFAULT;
    pressAnim.value = withSpring(scale, BUTTON_ANIMATION_PARAMS);
    tell?.(event);
  };

  return (
    <AnimatedPressable
      accessibilityRole="button"
      aria-busy={isBusy || undefined}
      {...rest}
      disabled={disabled}
      onPress={isBusy ? undefined : onPress}
      onPressIn={give(true, onPressIn)}
      onPressOut={give(false, onPressOut)}
      style={[
        styles.button,
        { backgroundColor, borderColor, borderWidth },
        shape(borderWidth),
        pressStyle,
        style,
      ]}
    >
      {children(contentColor)}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", borderRadius: BorderRadius.full },
});
