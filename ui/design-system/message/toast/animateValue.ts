/*
 * Builds the Reanimated animations by which notices move and fade. A full set of parameters goes
 * into animateValue, which picks a spring or a timing, then adds repeats and a delay. The presets
 * spread the defaults first and override what they need. useToastSnackbarAnimation assigns the
 * results to its shared values.
 */
import { Motion } from "@quarvel/ui/design-system/tokens";
import {
  Easing,
  type EasingFunction,
  type EasingFunctionFactory,
  withDelay,
  withRepeat,
  withSpring,
  withTiming,
} from "react-native-reanimated";

export const AnimationTypes = { SPRING: "spring", TIMING: "timing" } as const;

type AnimationParams = {
  type: (typeof AnimationTypes)[keyof typeof AnimationTypes];
  duration: number;
  easing: EasingFunction | EasingFunctionFactory;
  damping: number;
  mass: number;
  stiffness: number;
  overshootClamping: boolean;
  restDisplacementThreshold: number;
  restSpeedThreshold: number;
  velocity: number;
  deceleration: number;
  velocityDecay: number;
  /** How often it runs; without it once. */
  repeat?: number;
  delay?: number;
};

/**
 * Used unchanged, these have no mass or stiffness, so they end up as a timing of duration 0 in
 * spite of the spring type.
 */
export const ANIMATION_PARAMS_DEFAULTS: AnimationParams = {
  type: AnimationTypes.SPRING,
  duration: 0,
  easing: Easing.inOut(Easing.ease),
  damping: 0,
  mass: 0,
  stiffness: 0,
  overshootClamping: false,
  restDisplacementThreshold: 0,
  restSpeedThreshold: 0,
  velocity: 0,
  deceleration: 0,
  velocityDecay: 0,
};

/**
 * Used for both the way in and the way out. The damping ratio is 5 / (2 * sqrt(0.3 * 72)), about
 * 0.54; below 1 a spring swings past its target, and clamping is off.
 */
export const TOAST_SNACKBAR_SPRING_PARAMS: AnimationParams = {
  ...ANIMATION_PARAMS_DEFAULTS,
  damping: 5,
  mass: 0.3,
  stiffness: 72,
  restDisplacementThreshold: 0.001,
  restSpeedThreshold: 0.001,
  velocity: 700,
};

export const TOAST_SNACKBAR_OPACITY_SHOW_CONFIG: AnimationParams = {
  ...ANIMATION_PARAMS_DEFAULTS,
  type: AnimationTypes.TIMING,
  duration: Motion.dur200,
};

export const TOAST_SNACKBAR_OPACITY_HIDE_CONFIG: AnimationParams = {
  ...ANIMATION_PARAMS_DEFAULTS,
  type: AnimationTypes.TIMING,
  duration: Motion.dur100,
};

/** An animation towards the target; it starts when it is assigned to a shared value. */
export function animateValue(target: number, params: AnimationParams): number {
  // Typed as a number, but really an animation object, so don't calculate with it.
  const once = params.type === AnimationTypes.SPRING ? spring(target, params) : timing(target, params);
  // Compared with undefined, so a 0 is handed on too, and withRepeat takes that as endless.
  const repeated = params.repeat === undefined ? once : withRepeat(once, params.repeat);
  // The delay wraps the repeats: with `delay` 300 and `repeat` 3 there is one wait of 300 ms, not
  // three.
  return params.delay === undefined ? repeated : withDelay(params.delay, repeated);
}

const timing = (target: number, { duration, easing }: AnimationParams) =>
  withTiming(target, { duration, easing });

/**
 * Falls back to `timing` with the same params, so `duration` and `easing` count for a spring type
 * as well when mass or stiffness is 0.
 */
function spring(target: number, params: AnimationParams) {
  const { damping, mass, stiffness, overshootClamping, velocity } = params;
  // A spring without mass or stiffness never arrives.
  if (!mass || !stiffness) return timing(target, params);
  return withSpring(target, { damping, mass, stiffness, overshootClamping, velocity });
}
