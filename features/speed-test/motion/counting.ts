/*
 * Runs a shared value towards a target and reports its rounded values to React code, so that a
 * figure can count up on screen.
 */
import { Durations } from "@quarvel/ui/theme";
import { type SharedValue, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { timing } from "./fades";

/** Counts a value to its target. */
export function startAnimation(
  value: SharedValue<number>,
  target: number,
  onComplete?: () => void,
  duration: number = Durations.M,
  from = 0,
): void {
  // This assignment cancels a running animation, whose `onComplete` is then not called, and makes
  // the count start at `from`.
  value.value = from;
  value.value = timing(target, duration, onComplete);
}

/** Passes on each whole number that a running animation reaches, once. */
export function useAnimatedValueListener(
  animValue: SharedValue<number>,
  setDisplayValue: (value: number) => void,
  cancelAnimListener = false,
): void {
  useAnimatedReaction(
    () => Math.round(animValue.value),
    (whole, before) => {
      // Rounded frames often repeat, and passing them on would cause needless calls across
      // threads.
      if (!cancelAnimListener && whole !== before) scheduleOnRN(setDisplayValue, whole);
    },
    [animValue, setDisplayValue, cancelAnimListener],
  );
}
