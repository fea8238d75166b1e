/*
 * Turns finger distances into a damped pull, decides on release whether to refresh, and supplies
 * the animated styles for both overlays. onPull records the distance, onRelease reads it and
 * either lets the page spring back or runs refresh, and the styles follow shared values on the UI
 * thread. React state changes only for what must render: whether a pull or a refresh is going on.
 */
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useCallback, useRef, useState } from "react";
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** A pull this long refreshes the page when it is let go. */
const MAX_PULL_DISTANCE = 80;
const INITIAL_OVERLAY_OFFSET = -50;
/** The indicator follows a finger at half its pace, as a page does beyond its end. */
const RESISTANCE = 0.5;

const MOVE = { duration: Motion.dur300 };

/**
 * The worklet directive lets the animated styles call this on the UI thread. Clamping keeps
 * results inside the output range.
 */
const between = (value: number, input: [number, number], output: [number, number]) => {
  "worklet";
  return interpolate(value, input, output, Extrapolation.CLAMP);
};

/** What a page shows while it is pulled down, and the refresh that follows. */
export function usePullToRefresh({
  isEnabled,
  refresh,
}: {
  isEnabled: boolean;
  refresh: () => Promise<unknown>;
}) {
  const [isPulled, setIsPulled] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // A ref beside the shared value, so that onRelease can read the latest distance at once on the
  // JS side.
  const pulled = useRef(0);
  const pullDistance = useSharedValue(0);
  const spinnerOpacity = useSharedValue(0);
  const spinnerScale = useSharedValue(0);

  const onPull = useCallback(
    (fingerDistance: number) => {
      // A finger 60 px down gives 30, while 160 px or more gives the full 80. Upward movement
      // counts as 0.
      pulled.current = Math.min(MAX_PULL_DISTANCE, Math.max(0, fingerDistance * RESISTANCE));
      pullDistance.value = pulled.current;
      setIsPulled(pulled.current > 0);
    },
    [pullDistance],
  );

  const onRelease = async () => {
    const isFar = pulled.current >= MAX_PULL_DISTANCE;
    pulled.current = 0;
    setIsPulled(false);
    // A short pull springs back, and so does one made during a refresh, so two refreshes never
    // overlap.
    if (!isFar || isRefreshing) {
      pullDistance.value = withTiming(0, MOVE);
      return;
    }
    // pullDistance is left at 80 here, which holds the indicator at offset 0 until the refresh
    // settles.
    setIsRefreshing(true);
    spinnerOpacity.value = withTiming(1, MOVE);
    spinnerScale.value = withTiming(1, MOVE);
    // Whoever refreshes also says what could not be loaded.
    await refresh().catch(() => {});
    pullDistance.value = withTiming(0, MOVE);
    spinnerOpacity.value = withTiming(0, MOVE);
    // isRefreshing falls only once the shrinking ends, since PullToRefresh draws nothing without
    // it. The callback runs on the UI thread, hence scheduleOnRN.
    spinnerScale.value = withTiming(0, MOVE, () => scheduleOnRN(setIsRefreshing, false));
  };

  const overlayAnimation = useAnimatedStyle(() => {
    // Half a pull, 40, puts the hint at -25; a full one brings it to 0.
    const offset = between(pullDistance.value, [0, MAX_PULL_DISTANCE], [INITIAL_OVERLAY_OFFSET, 0]);
    return {
      opacity: isEnabled && !isRefreshing ? between(pullDistance.value, [0, 1], [0, 1]) : 0,
      transform: [{ translateY: isEnabled ? offset : INITIAL_OVERLAY_OFFSET }],
    };
  });
  const textAnimation = useAnimatedStyle(() => ({
    opacity: isEnabled ? between(pullDistance.value, [0, 15], [0, 1]) : 0,
  }));
  const refreshingAnimation = useAnimatedStyle(() => {
    const offset = between(pullDistance.value, [0, MAX_PULL_DISTANCE], [INITIAL_OVERLAY_OFFSET, 0]);
    return {
      opacity: isEnabled ? spinnerOpacity.value : 0,
      transform: [
        { translateY: isEnabled ? offset : INITIAL_OVERLAY_OFFSET },
        { scale: isEnabled ? spinnerScale.value : 0 },
      ],
    };
  });

  return {
    isPulled,
    isRefreshing,
    onPull,
    onRelease,
    overlayAnimation,
    textAnimation,
    refreshingAnimation,
  };
}
