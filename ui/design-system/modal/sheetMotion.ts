/*
 * Drives a sheet's place and opacity from `isVisible`. Opening draws the sheet out of sight, waits
 * until the caller reports its height through `setSheetHeight`, and then lets it rise; closing
 * sinks and fades it, and only then stops drawing it. The caller has to keep the sheet mounted
 * while `isDrawn` is true, or the way out would not be seen.
 */
import { useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

export const INITIAL_TRANSLATE_DISTANCE = 700;
const OVERSHOOT_TRANSLATE_Y = -18;
const OVERSHOOT_TRANSLATE_Y_SMALL_SHEET = -24;
/** Sheets reach this far below the window, so that nothing shows beneath one that rises past its place. */
export const SHEET_REACH = -OVERSHOOT_TRANSLATE_Y_SMALL_SHEET;
const OVERSHOOT_HEIGHT_RATIO_THRESHOLD = 0.5;
const SPRING_LIKE_OVERSHOOT_KEYFRAME_PROGRESS = 0.85;

const ENTRY_MS = 500;
const EXIT_MS = 200;

interface SheetMotionOptions {
  isVisible: boolean;
  startingOpacity: number;
  onShown?: () => void;
  onHidden?: () => void;
}

/**
 * Lets a sheet rise a little past its place and settle, and sink when it is closed.
 * `isDrawn` stays true until it has sunk.
 */
export function useSheetMotion({ isVisible, startingOpacity, onShown, onHidden }: SheetMotionOptions) {
  const { height: windowHeight } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [isDrawn, setIsDrawn] = useState(isVisible);
  const [sheetHeight, setSheetHeight] = useState(0);
  const translateY = useSharedValue(INITIAL_TRANSLATE_DISTANCE);
  const opacity = useSharedValue(startingOpacity);

  // Set while rendering, so the sheet is drawn at once when it opens and not one effect later.
  if (isVisible && !isDrawn) setIsDrawn(true);

  // The effect depends on this and not on the height itself, so content that grows later does not
  // make the sheet rise again.
  const isMeasured = sheetHeight > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when the sheet comes or goes
  useEffect(() => {
    if (!isDrawn) return;
    if (!isVisible) {
      const end = () => {
        setIsDrawn(false);
        // Forgetting the height makes the next opening wait for a new measurement.
        setSheetHeight(0);
        onHidden?.();
      };
      translateY.value = withTiming(isStill ? 0 : INITIAL_TRANSLATE_DISTANCE, { duration: EXIT_MS });
      opacity.value = withTiming(0, { duration: EXIT_MS }, (isFinished) => {
        // Opening again on the way out cuts this fade short; `isFinished` is then false, and the
        // sheet stays drawn.
        if (isFinished) scheduleOnRN(end);
      });
      return;
    }
    if (!isMeasured) return;
    const report = (isFinished?: boolean) => {
      "worklet";
      if (isFinished && onShown) scheduleOnRN(onShown);
    };
    // In a window 844 high the line is at 422: a sheet of 350 rises 24 past its place, one of 446
    // only 18.
    const isSmall = sheetHeight < windowHeight * OVERSHOOT_HEIGHT_RATIO_THRESHOLD;
    // 425 of the 500 ms go to the rise, the other 75 to settling.
    const riseMs = ENTRY_MS * SPRING_LIKE_OVERSHOOT_KEYFRAME_PROGRESS;
    const overshoot = isSmall ? OVERSHOOT_TRANSLATE_Y_SMALL_SHEET : OVERSHOOT_TRANSLATE_Y;
    opacity.value = startingOpacity;
    opacity.value = withTiming(1, { duration: EXIT_MS });
    translateY.value = isStill ? 0 : INITIAL_TRANSLATE_DISTANCE;
    // With reduced motion the sheet stands in its place and only fades in; the delay holds the
    // report back until the fade is over.
    translateY.value = isStill
      ? withDelay(EXIT_MS, withTiming(0, { duration: 0 }, report))
      : withSequence(
          withTiming(overshoot, { duration: riseMs, easing: Easing.bezier(0.2, 0.1, 0, 1) }),
          withTiming(0, { duration: ENTRY_MS - riseMs }, report),
        );
  }, [isVisible, isDrawn, isMeasured]);

  return {
    isDrawn,
    translateY,
    setSheetHeight,
    sheetStyle: useAnimatedStyle(() => ({
      opacity: opacity.value,
      transform: [{ translateY: translateY.value }],
    })),
    scrimStyle: useAnimatedStyle(() => ({ opacity: opacity.value })),
  };
}
