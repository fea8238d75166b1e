import { Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { Easing, type SharedValue, withTiming } from "react-native-reanimated";

type TriggerSwipeOptions = {
  swipeLeft: boolean;
  swipeRight: boolean;
  /** The card's offset, negative to the left. */
  currentTranslateX: SharedValue<number>;
  deleteButtonWidth: number;
};

const SLIDE = { duration: Durations.XL, easing: Easing.out(Easing.ease) };

/** Slides a card open, which uncovers its delete button, and closed again. */
export function useTriggerSwipe({
  swipeLeft,
  swipeRight,
  currentTranslateX,
  deleteButtonWidth,
}: TriggerSwipeOptions) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width alone must not open the card again.
  useEffect(() => {
    if (swipeLeft) currentTranslateX.value = withTiming(-deleteButtonWidth, SLIDE);
  }, [swipeLeft, currentTranslateX]);
  useEffect(() => {
    if (swipeRight) currentTranslateX.value = withTiming(0, SLIDE);
  }, [swipeRight, currentTranslateX]);
}
