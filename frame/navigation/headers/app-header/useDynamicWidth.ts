/*
 * Animates the title's width with a spring on a shared value, so that a new width needs no new
 * render.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import { useCallback } from "react";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";

const SPRING = { damping: 20, stiffness: 250, mass: 1, overshootClamping: false };

/** Gives the title the width that the two sides of the header leave. */
export function useDynamicWidth() {
  const { width: windowWidth } = useWindowSize();
  const width = useSharedValue(windowWidth);

  // A changed window width takes effect at the next call, not by itself.
  const handleDynamicLayout = useCallback(
    (leftWidth: number, rightWidth: number) => {
      // Sides of 200 and 210 in a window of 390 would give -20, so the target stops at 0.
      width.value = withSpring(Math.max(0, windowWidth - leftWidth - rightWidth), SPRING);
    },
    [width, windowWidth],
  );
  const widthAnimatedStyle = useAnimatedStyle(() => ({ width: width.value }));

  return { handleDynamicLayout, widthAnimatedStyle };
}
