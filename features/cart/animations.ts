import { isWeb } from "@quarvel/platform/device";
import { Motion, Opacity } from "@quarvel/ui/design-system/tokens";
import { Durations } from "@quarvel/ui/theme";
import { Animated, Easing } from "react-native";

const useNativeDriver = !isWeb;
const PRESSED_SCALE = 0.85;
const BUMP_MS = 70;

const fadeTo = (toValue: number, duration: number) => (value: Animated.Value, onEnd?: () => void) =>
  Animated.timing(value, { toValue, duration, easing: Easing.inOut(Easing.ease), useNativeDriver }).start(
    ({ finished }) => finished && onEnd?.(),
  );

export const fadeInContainer = fadeTo(Opacity.full, Durations.XS);
export const fadeOutContainer = fadeTo(Opacity.none, Durations.XS);
export const fadeInBadge = fadeTo(Opacity.full, Motion.dur100);
export const fadeOutBadge = fadeTo(Opacity.none, Motion.dur100);

const spring = (value: Animated.Value, toValue: number, restThreshold: number) =>
  Animated.spring(value, {
    toValue,
    damping: 5,
    mass: 0.3,
    stiffness: 150,
    restDisplacementThreshold: restThreshold,
    restSpeedThreshold: restThreshold,
    useNativeDriver,
  });

export function scaleBadgeUpdateAnimation(value: Animated.Value): void {
  spring(value, PRESSED_SCALE, 0.00001).start();
  setTimeout(() => spring(value, 1, 0.00001).start(), BUMP_MS);
}

export const scaleContainerToPressed = (value: Animated.Value) =>
  spring(value, PRESSED_SCALE, 0.0001).start();
export const scaleContainerToDefault = (value: Animated.Value) => spring(value, 1, 0.0001).start();
