/*
 * Shows a small looping spinner whose animation is chosen by the ground it stands on. The
 * indicator picks a component by variation and passes its props through; the spinner then settles
 * size and source. A source from the caller wins over the built-in choice.
 */
import { pickVariation } from "@quarvel/ui/design-system/variations";
import { AppAnimationPlayer } from "./AppAnimationPlayer";
import type { AppLottiePlayerProps } from "./AppLottiePlayer";
import { lotties } from "./lotties";

export const LoadingIndicatorVariations = { DEFAULT: "default", SPINNER: "spinner" } as const;

/**
 * The values of the object above, "default" and "spinner", rather than its upper-case keys.
 */
type LoadingIndicatorVariation = (typeof LoadingIndicatorVariations)[keyof typeof LoadingIndicatorVariations];

/** Named after the ground that the spinner stands on. */
export const VariationPropsEnum = {
  BLUE: "BLUE",
  GREY: "GREY",
  WHITE: "WHITE",
  BLUE_GRADIENT: "BLUE_GRADIENT",
} as const;

type LoadingIndicatorProps = {
  variation?: LoadingIndicatorVariation;
  /** The side of the square, in points. */
  size?: number;
  appearance?: keyof typeof VariationPropsEnum;
  /** Replaces the built-in animation. */
  source?: AppLottiePlayerProps["source"];
  testID?: string;
};

/**
 * Keyed by appearance: a spinner on GREY gets the blue animation, one on BLUE_GRADIENT the white
 * one.
 */
const SOURCES = {
  WHITE: lotties.spinfinityBlue,
  GREY: lotties.spinfinityBlue,
  BLUE: lotties.spinfinityBlue,
  BLUE_GRADIENT: lotties.spinfinityWhite,
};

/**
 * Without props this is a square of 24 points with the animation for a white ground.
 */
export function Spinner({ size = 24, appearance = "WHITE", source, testID }: LoadingIndicatorProps) {
  return (
    <AppAnimationPlayer
      type="lottie"
      source={source ?? SOURCES[appearance]}
      autoPlay
      loop
      style={{ width: size, height: size }}
      testID={testID}
    />
  );
}

/**
 * Both names lead to the same component, so they look alike.
 */
const variationsMap = {
  [LoadingIndicatorVariations.DEFAULT]: Spinner,
  [LoadingIndicatorVariations.SPINNER]: Spinner,
};

/**
 * Taken from the map's keys, so a variation added there is listed here too.
 */
export const LOADING_INDICATOR_VARIANTS = Object.keys(variationsMap) as LoadingIndicatorVariation[];

/** A bare spinner, for something small that is busy. */
export function LoadingIndicator(props: LoadingIndicatorProps) {
  const Indicator = pickVariation(variationsMap, props.variation, "default");
  return <Indicator {...props} />;
}
