import { Ease, Motion } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import type { LayoutChangeEvent } from "react-native";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const MOVE = { duration: Motion.dur300, easing: Easing.bezier(...Ease.easeSupportive) };

/** Lets the content grow out of its header and turns the chevron. */
export function useAccordionAnimation(isExpanded: boolean) {
  const progress = useSharedValue(isExpanded ? 1 : 0);
  const contentHeight = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(isExpanded ? 1 : 0, MOVE);
  }, [isExpanded, progress]);

  const animatedContainerStyle = useAnimatedStyle(() => ({
    // Open from the start, the content shows before it has been measured.
    height: progress.value === 1 && contentHeight.value === 0 ? "auto" : progress.value * contentHeight.value,
  }));
  const animatedChevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.value * 180}deg` }],
  }));
  const animatedContentStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    // Closed, it is out of reach for keyboards and screen readers too.
    display: progress.value === 0 ? "none" : "flex",
  }));

  const onContentLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) contentHeight.value = nativeEvent.layout.height;
  };
  return { animatedContainerStyle, animatedChevronStyle, animatedContentStyle, onContentLayout };
}
