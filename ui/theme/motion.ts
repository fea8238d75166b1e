import { Animated, type EasingFunction } from "react-native";

const STEPS = 22;

/** A cubic Bézier curve from (0, 0) to (1, 1). A worklet, so that animations on the UI thread can follow it too. */
function bezier(x1: number, y1: number, x2: number, y2: number): EasingFunction {
  return (time) => {
    "worklet";
    if (time <= 0 || time >= 1) return time;
    const along = (first: number, second: number, at: number) =>
      3 * first * at * (1 - at) ** 2 + 3 * second * at ** 2 * (1 - at) + at ** 3;
    let at = 0.5;
    for (let step = 0.25, left = STEPS; left > 0; step /= 2, left--) {
      at += along(x1, x2, at) < time ? step : -step;
    }
    return along(y1, y2, at);
  };
}

/** Easing curves for timing animations. */
export const customEasing = {
  efficientOutApp: bezier(0.2, 0.1, 0, 1),
  supportiveInOutApp: bezier(0.45, 0.05, 0.2, 0.95),
  cubicInOutApp: bezier(0.65, 0, 0.35, 1),
  cubicOutApp: bezier(0.33, 1, 0.68, 1),
  easeOutApp: bezier(0, 0, 0.58, 1),
  linear: bezier(0.5, 0.5, 0.5, 0.5),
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
