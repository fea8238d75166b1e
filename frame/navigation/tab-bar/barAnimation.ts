/*
 * Turns the state of the home page's animation into a vertical offset for a bar. A state that the
 * bar waits in puts it outside the screen; any other brings it to 0.
 */
import { HomeAnimationState, useHomeAnimationState } from "@quarvel/core/utils/hooks";
import { BAR_HEIGHT_BOTTOM, BarPosition } from "@quarvel/ui/library/motion";
import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/**
 * In `ShowSearchBar` the top bar is already released while the bottom one still waits.
 */
const waitsIn: Record<BarPosition, readonly HomeAnimationState[]> = {
  top: [HomeAnimationState.Enabled],
  bottom: [HomeAnimationState.Enabled, HomeAnimationState.ShowSearchBar],
};

/** While the home page comes into view, its bars wait beyond the edge of the screen and then slide in. */
export function useBarAnimation({ barPosition }: { barPosition: BarPosition }) {
  const state = useHomeAnimationState();
  // Down for the bottom bar, up for the top one.
  const outside = barPosition === BarPosition.BOTTOM ? BAR_HEIGHT_BOTTOM : -BAR_HEIGHT_BOTTOM;
  const target = waitsIn[barPosition].includes(state) ? outside : 0;
  const translateY = useSharedValue(target);

  useEffect(() => {
    // Leaving is a jump; only the return to 0 is animated.
    translateY.value = target
      ? target
      : withTiming(0, { duration: Durations.XL, easing: customEasing.efficientOutApp });
  }, [target, translateY]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));
}
