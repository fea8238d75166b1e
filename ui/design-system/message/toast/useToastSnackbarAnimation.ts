import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import {
  animateValue,
  TOAST_SNACKBAR_OPACITY_HIDE_CONFIG,
  TOAST_SNACKBAR_OPACITY_SHOW_CONFIG,
  TOAST_SNACKBAR_SPRING_PARAMS,
} from "./animateValue";

/** How far below its place a notice comes from and goes to. */
export const Y_OFFSET = 100;

/** How long a notice stays, from its first draw to the start of its way out. */
export const TOAST_DISPLAY_TIME = 5000;

/** Lets a notice rise, stay so many milliseconds and sink again; `Infinity` lets it stay. */
export function useToastSnackbarAnimation(displayTimeMs: number) {
  const offset = useSharedValue(Y_OFFSET);
  const opacity = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time is set when the notice appears.
  useEffect(() => {
    offset.value = animateValue(0, TOAST_SNACKBAR_SPRING_PARAMS);
    opacity.value = animateValue(1, TOAST_SNACKBAR_OPACITY_SHOW_CONFIG);
    if (!Number.isFinite(displayTimeMs)) return;
    const timer = setTimeout(() => {
      offset.value = animateValue(Y_OFFSET, TOAST_SNACKBAR_SPRING_PARAMS);
      opacity.value = animateValue(0, TOAST_SNACKBAR_OPACITY_HIDE_CONFIG);
    }, displayTimeMs);
    return () => clearTimeout(timer);
  }, []);

  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.value }],
    opacity: opacity.value,
  }));
  return { animatedStyle };
}
