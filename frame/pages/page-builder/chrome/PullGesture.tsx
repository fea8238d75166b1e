import { useRef } from "react";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import {
  PULL_TO_REFRESH_ACTIVATION_MAX_HORIZONTAL_DRIFT_PX as MAX_DRIFT,
  PULL_TO_REFRESH_ACTIVATION_MIN_DISTANCE_PX as MIN_DISTANCE,
} from "./pullDown";
import type { PullGestureProps } from "./pullGestureProps";

/** Follows a finger that pulls a list down beyond its top, while the list goes on scrolling. */
export function PullGesture({ isEnabled, isAtTop, onPull, onRelease, children }: PullGestureProps) {
  /** Where the finger was when the list had arrived at its top. */
  const start = useRef<number | undefined>(undefined);
  const pull = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetY(MIN_DISTANCE)
    .failOffsetX([-MAX_DRIFT, MAX_DRIFT])
    .runOnJS(true)
    .onUpdate(({ translationY }) => {
      if (!isAtTop()) {
        start.current = undefined;
        return;
      }
      start.current ??= translationY;
      onPull(translationY - start.current);
    })
    .onFinalize(() => {
      if (start.current !== undefined) onRelease();
      start.current = undefined;
    });
  return <GestureDetector gesture={Gesture.Simultaneous(pull, Gesture.Native())}>{children}</GestureDetector>;
}
