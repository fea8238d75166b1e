import { HomeAnimationState, useHomeAnimationState } from "@quarvel/core/utils/hooks";
import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { TAB_BAR_HEIGHT } from "./tabBarHeight";

export const BarPosition = { TOP: "top", BOTTOM: "bottom" } as const;
export type BarPosition = (typeof BarPosition)[keyof typeof BarPosition];

const PHONE_STRIP = 34;

/** How far the bottom bar moves to be out of view. */
export const BAR_HEIGHT_BOTTOM = TAB_BAR_HEIGHT + PHONE_STRIP;

const waitsIn: Record<BarPosition, readonly HomeAnimationState[]> = {
  top: [HomeAnimationState.Enabled],
  bottom: [HomeAnimationState.Enabled, HomeAnimationState.ShowSearchBar],
};

/** While the home page comes into view, its bars wait beyond the edge of the screen and then slide in. */
export function useBarAnimation({ barPosition }: { barPosition: BarPosition }) {
  const state = useHomeAnimationState();
  const outside = barPosition === BarPosition.BOTTOM ? BAR_HEIGHT_BOTTOM : -BAR_HEIGHT_BOTTOM;
  const target = waitsIn[barPosition].includes(state) ? outside : 0;
  const translateY = useSharedValue(target);

  useEffect(() => {
    translateY.value = target
      ? target
      : withTiming(0, { duration: Durations.XL, easing: customEasing.efficientOutApp });
  }, [target, translateY]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));
}
