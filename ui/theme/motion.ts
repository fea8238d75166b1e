import { Animated, Easing, type EasingFunction } from "react-native";

/** Easing curves for timing animations. */
export const customEasing = {
  efficientOutApp: Easing.bezier(0.2, 0.1, 0, 1),
  supportiveInOutApp: Easing.bezier(0.45, 0.05, 0.2, 0.95),
  cubicInOutApp: Easing.bezier(0.65, 0, 0.35, 1),
  cubicOutApp: Easing.bezier(0.33, 1, 0.68, 1),
  easeOutApp: Easing.bezier(0, 0, 0.58, 1),
  linear: Easing.linear,
} satisfies Record<string, EasingFunction>;

/** Moves the value from where it is to the target, then calls back. */
export function launchTimingAnimation(
  value: Animated.Value,
  durationMs: number,
  easing: EasingFunction,
  toValue = 1,
  onEnd?: () => void,
) {
  launchTimingAnimationWithDelay(value, 0, durationMs, easing, toValue, onEnd);
}

export function launchTimingAnimationWithDelay(
  value: Animated.Value,
  delayMs: number,
  durationMs: number,
  easing: EasingFunction,
  toValue: number,
  onEnd?: () => void,
) {
  // The values also drive widths and heights, which the native driver cannot animate.
  Animated.timing(value, {
    toValue,
    delay: delayMs,
    duration: durationMs,
    easing,
    useNativeDriver: false,
  }).start(({ finished }) => finished && onEnd?.());
}
