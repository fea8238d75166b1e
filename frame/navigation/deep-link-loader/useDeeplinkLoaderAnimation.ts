/*
 * Turns the wish to show the loader into the modal's visibility and an animated style. On showing,
 * the modal comes up at once and the text fades in after 1.2 seconds; on hiding, the text fades
 * out first and the modal goes when that is over.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { useEffect, useRef, useState } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const ANIMATIONS_DELAY_MS = 1.2 * TimeInMs.SECOND;
const ANIMATION_DURATION = 300;
const ANIMATION_EASING = Easing.inOut(Easing.ease);
const ANIMATION_OPACITY_START_VALUE = 0;
const ANIMATION_OPACITY_END_VALUE = 1;
const ANIMATION_SCALE_START_VALUE = 0.8;
const ANIMATION_SCALE_END_VALUE = 1;

/** The overlay covers the screen at once; its text waits, so that a quick answer shows none. */
export function useDeeplinkLoaderAnimation(shouldShow: boolean) {
  const [isVisible, setIsVisible] = useState(false);
  // A ref, so the effect reads the current state without running again when it changes.
  const isOverlayUp = useRef(false);
  const opacity = useSharedValue(ANIMATION_OPACITY_START_VALUE);
  const scale = useSharedValue(ANIMATION_SCALE_START_VALUE);

  useEffect(() => {
    const timing = { duration: ANIMATION_DURATION, easing: ANIMATION_EASING };
    // Covers the first run too: both are false then, and no fade-out is started.
    if (shouldShow === isOverlayUp.current) return;

    if (shouldShow) {
      isOverlayUp.current = true;
      setIsVisible(true);
      const textTimer = setTimeout(() => {
        opacity.value = withTiming(ANIMATION_OPACITY_END_VALUE, timing);
        scale.value = withTiming(ANIMATION_SCALE_END_VALUE, timing);
      }, ANIMATIONS_DELAY_MS);
      // Runs when `shouldShow` changes or the component goes. If the action ends after 500 ms, the
      // text timer is dropped, the text stays at opacity 0 and the overlay leaves at about 800 ms.
      return () => clearTimeout(textTimer);
    }

    // `withTiming` starts from the current value, so a fade-in cut short turns back from where it
    // is.
    opacity.value = withTiming(ANIMATION_OPACITY_START_VALUE, timing);
    scale.value = withTiming(ANIMATION_SCALE_START_VALUE, timing);
    // Not cleared by the next change: an overlay that has begun to go goes.
    setTimeout(() => {
      isOverlayUp.current = false;
      setIsVisible(false);
    }, ANIMATION_DURATION);
  }, [shouldShow, opacity, scale]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ scale: scale.value }],
  }));
  return { animatedStyle, isVisible };
}
