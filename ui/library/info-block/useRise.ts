/*
 * Gives an animated style driven by one shared progress value, which runs to 1 after the block is
 * mounted.
 */
import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import {
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

const RISE = 180;

/** Lets a block rise to its place while it fades in. */
export function useRise(isEnabled: boolean) {
  const isStill = useReducedMotion();
  // When not enabled, progress starts at its end, so the timing below has nothing to change.
  const progress = useSharedValue(isEnabled ? 0 : 1);
  useEffect(() => {
    progress.value = withTiming(1, { duration: Durations.L, easing: customEasing.efficientOutApp });
  }, [progress]);
  // Halfway, the block is half opaque and 90 below its place. With reduced motion it fades without
  // moving.
  return useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: isStill ? 0 : interpolate(progress.value, [0, 1], [RISE, 0]) }],
  }));
}
