import { useEffect } from "react";
import {
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

interface Entrance {
  /** Begins anew when this changes. */
  trigger: unknown;
  durationMs: number;
  from: number;
  to: number;
  isEnabled?: boolean;
}

/** Lets words come in from above or below while they fade in. */
export function useEntrance({ trigger, durationMs, from, to, isEnabled = true }: Entrance) {
  const isStill = useReducedMotion();
  const way = useSharedValue(isEnabled ? 0 : 1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger alone begins it
  useEffect(() => {
    if (!isEnabled) return;
    way.value = 0;
    way.value = withTiming(1, { duration: durationMs });
  }, [trigger]);
  return useAnimatedStyle(() => ({
    opacity: way.value,
    transform: [{ translateY: isStill ? to : interpolate(way.value, [0, 1], [from, to]) }],
  }));
}

/** The words inside the ring rise a little with each new plan. */
export const useLabelAnimationStyle = (trigger: unknown, durationMs: number) =>
  useEntrance({ trigger, durationMs, from: 0, to: -5 });
