/*
 * Supplies the shared timing and two hooks that animate a view in and out, one by sliding and one
 * by scaling. Each hook keeps its state in shared values and returns a style with the functions
 * that drive it. Views start out transparent, so nothing shows until the fade-in is called.
 */
import { Motion } from "@quarvel/ui/design-system/tokens";
import { customEasing } from "@quarvel/ui/theme";
import { useCallback } from "react";
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** A timing whose `onDone` runs on the script thread, and not when a newer animation cuts it off. */
export const timing = (target: number, duration: number, onDone?: () => void) =>
  withTiming(target, { duration, easing: customEasing.efficientOutApp }, (isFinished) => {
    "worklet";
    if (isFinished && onDone) scheduleOnRN(onDone);
  });

interface TranslateFadeOptions {
  duration?: number;
  /** How far it moves, in points. */
  defaultPos?: number;
  /** Which way it moves as it comes. It always leaves downwards. */
  direction?: "up" | "down";
}

export function useTranslateFadeAnimation({
  duration = Motion.dur400,
  defaultPos = 16,
  direction = "down",
}: TranslateFadeOptions = {}) {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(0);
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));

  // Positive offsets lie lower on the screen. With the defaults the view starts at -16 and sinks
  // to 0; with "up" it starts at 16 and rises.
  const fadeIn = useCallback(
    (position = direction === "up" ? defaultPos : -defaultPos, onDone?: () => void) => {
      offset.value = position;
      opacity.value = 0;
      // `onDone` hangs on the opacity alone; giving it to the offset as well would call it twice.
      opacity.value = timing(1, duration, onDone);
      offset.value = timing(0, duration);
    },
    [opacity, offset, duration, defaultPos, direction],
  );

  // Nothing is reset first, so a view that is still coming in leaves from where it is.
  const fadeOut = useCallback(
    (position = defaultPos, onDone?: () => void) => {
      opacity.value = timing(0, duration, onDone);
      offset.value = timing(position, duration);
    },
    [opacity, offset, duration, defaultPos],
  );

  return { animatedStyle, fadeIn, fadeOut };
}

const HIDDEN_SCALE = 0.9;

/**
 * One value from 0 to 1 drives both opacity and scale, which keeps them in step: at 0.5 the view
 * is half opaque and its scale is 0.95.
 */
export function useScaleFadeAnimation() {
  const shown = useSharedValue(0);
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ scale: HIDDEN_SCALE + (1 - HIDDEN_SCALE) * shown.value }],
  }));
  const fadeScaleIn = useCallback(
    ({ delay }: { delay: number }) => shown.set(withDelay(delay, timing(1, Motion.dur300))),
    [shown],
  );
  const fadeScaleOut = useCallback(
    ({ delay }: { delay: number }) => shown.set(withDelay(delay, timing(0, Motion.dur300))),
    [shown],
  );
  return { animatedStyle, fadeScaleIn, fadeScaleOut };
}
