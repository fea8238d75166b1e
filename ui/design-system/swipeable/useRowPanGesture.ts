import { logger } from "@quarvel/core/logger";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useRef } from "react";
import { Gesture } from "react-native-gesture-handler";
import { type SharedValue, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
  type DragRules,
  dragOutcome,
  type SwipeableSizes,
  SwipeDirection,
  type SwipeDirectionName,
} from "./dragOutcome";

export type PanGestureOptions = DragRules & {
  /** Carries out the action of a full swipe. */
  onFullSwipe: (direction: SwipeDirectionName) => void;
  /** Called after every drag. */
  onSwipeEndCallback?: () => void;
  /** Receives the operation that closes the row, for whoever removes or reuses it. */
  onRegisterReset?: (close: () => void, reason: "unmount") => void;
  /** The row's offset, for an owner that also moves the row by itself. */
  translateX?: SharedValue<number>;
};

const SLIDE = { duration: Motion.dur200 };

/**
 * Lets a finger drag a row sideways and decides where the row goes when the finger lifts. The Babel plugin of
 * the worklets takes `usePanGesture` for a hook of the gesture library, so this one has a name of its own.
 */
export function useRowPanGesture({
  onFullSwipe,
  onSwipeEndCallback,
  onRegisterReset,
  translateX,
  ...rules
}: PanGestureOptions) {
  const ownTranslateX = useSharedValue(0);
  const currentTranslateX = translateX ?? ownTranslateX;
  const startTranslateX = useSharedValue(0);
  const sizes = useSharedValue<SwipeableSizes>({ leftSide: 0, rightSide: 0, wrapper: 0 });
  const isDragging = useRef(false);
  const skipOnce = useSharedValue(false);

  const slideTo = (offset: number) => {
    currentTranslateX.value = withTiming(offset, SLIDE);
  };
  const close = () => {
    // A row that is closed under the finger stays closed when the finger lifts.
    skipOnce.value = isDragging.current;
    slideTo(0);
  };
  const measure = (part: keyof SwipeableSizes, width: number) => {
    sizes.value = { ...sizes.value, [part]: width };
  };

  const setIsDragging = (value: boolean) => {
    isDragging.current = value;
  };
  const finish = (direction: SwipeDirectionName) => {
    onFullSwipe(direction);
    slideTo(0);
  };
  const tellEnd = () => {
    try {
      onSwipeEndCallback?.();
    } catch (error) {
      logger.warn("usePanGesture: error calling onSwipeEndCallback", error);
    }
  };
  const registerReset = () => onRegisterReset?.(close, "unmount");

  const gesture = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      startTranslateX.value = currentTranslateX.value;
      scheduleOnRN(setIsDragging, true);
    })
    .onUpdate(({ translationX }) => {
      if (skipOnce.value) return;
      const offset = startTranslateX.value + translationX;
      const isRefused = offset < 0 ? rules.disableLeftSwipe : rules.disableRightSwipe;
      currentTranslateX.value = isRefused ? 0 : offset;
    })
    .onEnd(({ translationX }) => {
      scheduleOnRN(setIsDragging, false);
      if (skipOnce.value) {
        skipOnce.value = false;
        return;
      }
      const outcome = dragOutcome(translationX, sizes.value, rules);
      if (outcome.kind === "open") {
        currentTranslateX.value = withTiming(outcome.offset, SLIDE);
      } else if (outcome.kind === "fullSwipe") {
        const end = outcome.direction === SwipeDirection.LEFT ? -sizes.value.wrapper : sizes.value.wrapper;
        currentTranslateX.value = withTiming(end, SLIDE, () => scheduleOnRN(finish, outcome.direction));
      } else {
        currentTranslateX.value = withTiming(0, SLIDE);
      }
      if (outcome.kind === "close" || outcome.kind === "fullSwipe") scheduleOnRN(registerReset);
      scheduleOnRN(tellEnd);
    });

  return { gesture, currentTranslateX, sizes, slideTo, close, measure };
}
