/*
 * Slides its children over the parent with a Reanimated value, without a React render for each
 * frame.
 */
import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { SWEEP_MS } from "./sweepMs";

/** Crosses its parent from left to right, again and again. */
export function Moving({ children }: { children: ReactNode }) {
  // In percent of its own width, which equals the parent's: -100 is just outside on the left, 0
  // covers the parent, 100 is just outside on the right.
  const shift = useSharedValue(-100);
  useEffect(() => {
    // The -1 repeats without end, each time from the left again.
    shift.value = withRepeat(withTiming(100, { duration: SWEEP_MS, easing: Easing.linear }), -1);
  }, [shift]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: `${shift.value}%` }] }));
  return <Animated.View style={[StyleSheet.absoluteFill, moving]}>{children}</Animated.View>;
}
