import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect, useRef } from "react";
import type { EasingFunction, LayoutChangeEvent } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

export type FoldMotion = {
  duration?: number;
  easing?: EasingFunction;
  /** Each move begins at its very start, also when it interrupts the one before. */
  startsAnew?: boolean;
  /** Grows and shrinks with its content while it is open. */
  followsContent?: boolean;
  /** Called when a move ran to its end. */
  onEnd?: () => void;
};

/** Lets content grow out of a line and fold away again. */
export function useFold(
  isOpen: boolean,
  { onEnd, startsAnew = false, followsContent = false, ...motion }: FoldMotion,
) {
  const { duration = Durations.M, easing = customEasing.supportiveInOutApp } = motion;
  const progress = useSharedValue(isOpen ? 1 : 0);
  const contentHeight = useSharedValue(0);
  const end = useRef(onEnd);
  end.current = onEnd;

  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    const tell = () => end.current?.();
    if (startsAnew) progress.value = isOpen ? 0 : 1;
    progress.value = withTiming(isOpen ? 1 : 0, { duration, easing }, (finished) => {
      "worklet";
      if (finished) scheduleOnRN(tell);
    });
  }, [isOpen, duration, easing, startsAnew, progress]);

  const windowStyle = useAnimatedStyle(() => ({
    // Open from the start, the content shows before it has been measured.
    height: progress.value === 1 && contentHeight.value === 0 ? "auto" : progress.value * contentHeight.value,
    overflow: "hidden" as const,
  }));
  const contentStyle = useAnimatedStyle(() => ({
    // Closed, it is out of reach for keyboards and screen readers too.
    display: progress.value === 0 ? ("none" as const) : ("flex" as const),
  }));
  const onContentLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height === 0) return;
    const isMeasured = contentHeight.value > 0;
    contentHeight.value = followsContent && isMeasured ? withTiming(height, { duration, easing }) : height;
  };
  return { progress, windowStyle, contentStyle, onContentLayout };
}
