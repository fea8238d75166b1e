import { HomeAnimationState } from "@quarvel/core/utils/hooks";
import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { type SharedValue, withTiming } from "react-native-reanimated";
import { BAR_HEIGHT_BOTTOM, BarPosition } from "./bars";

interface HomeAnimation {
  homeAnimationState: HomeAnimationState;
  barPosition: BarPosition;
  opacity: SharedValue<number>;
  scale: SharedValue<number>;
  translateY: SharedValue<number>;
}

const easing = customEasing.efficientOutApp;

/**
 * Leads a bar of the home page through its steps into view. True once they are over: the bar then has to drop
 * its animated style, which may have been left hidden.
 */
export function useHomeAnimationEffect({
  homeAnimationState: state,
  barPosition,
  opacity,
  scale,
  translateY,
}: HomeAnimation): boolean {
  useEffect(() => {
    const isBottom = barPosition === BarPosition.BOTTOM;
    if (state === HomeAnimationState.Enabled) {
      opacity.value = 0;
      scale.value = 0;
    } else if (state === HomeAnimationState.ShowSearchBar && isBottom) {
      translateY.value = BAR_HEIGHT_BOTTOM;
    } else if (state === HomeAnimationState.ShowSearchBar) {
      scale.value = 0.8;
      opacity.value = withTiming(1, { duration: Durations.S, easing });
      scale.value = withTiming(1, { duration: Durations.S, easing });
    } else if (state === HomeAnimationState.ShowBottomBar && isBottom) {
      opacity.value = 1;
      scale.value = 1;
      translateY.value = withTiming(0, { duration: Durations.XL, easing });
    }
  }, [state, barPosition, opacity, scale, translateY]);

  return state === HomeAnimationState.Disabled || state === HomeAnimationState.Completed;
}
