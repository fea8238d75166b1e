/*
 * Holds the animation settings for the trial's onboarding; EntranceView pairs the short fade with
 * the scale spring, which may overshoot.
 */
import { Easing } from "react-native-reanimated";

export const tryQuarvelOpacityTimingConfig = { duration: 100, easing: Easing.inOut(Easing.ease) };

export const tryQuarvelScaleSpringConfig = {
  damping: 13.8,
  mass: 0.8,
  stiffness: 175,
  overshootClamping: false,
  restDisplacementThreshold: 0.0001,
  restSpeedThreshold: 0.0001,
};

export const FOOTER_SPRING = { damping: 7, mass: 0.3, stiffness: 200 };
