/*
 * Supplies two independent motions for the tutorial: the change from one step to the next, and the
 * slow rocking of the ellipse. The step motion is driven by calls to out() and then in(), with the
 * caller timing the gap; the rocking follows the screen's focus.
 */
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { customEasing, Durations, launchTimingAnimation, Spacing } from "@quarvel/ui/theme";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { Animated, Easing } from "react-native";
import { useReducedMotion } from "react-native-reanimated";

const { efficientOutApp, linear } = customEasing;
/**
 * The negative value makes the picture draw back slightly before it comes in.
 */
const PICTURE_IN = Easing.bezier(0.55, -0.1, 0.73, 0.04);
/** It goes a little too far before it settles. */
const WORDS_IN = Easing.bezier(0.2, 0, 0.01, 1.34);

const ROCKING_MS = 9000;

/** How one step makes room for the next. Nobody waits for its end. */
export function useStepMotion() {
  // The initialiser runs once, so the animated values survive the renders between out() and in().
  const [values] = useState(() => ({
    opacity: new Animated.Value(1),
    pictureOffset: new Animated.Value(0),
    wordsOffset: new Animated.Value(0),
  }));
  const { opacity, pictureOffset, wordsOffset } = values;
  return {
    imageStyle: { opacity, transform: [{ translateX: pictureOffset }] },
    textStyle: { opacity, transform: [{ translateY: wordsOffset }] },
    // Sends the picture to the left and fades picture and words; the words do not move.
    out() {
      launchTimingAnimation(opacity, Durations.S, efficientOutApp, 0);
      launchTimingAnimation(pictureOffset, Durations.M, efficientOutApp, -Spacing["6XL"]);
    },
    // Expects the new step's content to be in place. The offsets jump first, so the picture enters
    // from the right although out() left it on the left.
    in() {
      pictureOffset.setValue(Spacing["6XL"]);
      wordsOffset.setValue(Spacing.XL);
      launchTimingAnimation(pictureOffset, Durations.M, PICTURE_IN, 0);
      launchTimingAnimation(wordsOffset, Durations.M, WORDS_IN, 0);
      launchTimingAnimation(opacity, Durations.S, efficientOutApp, 1);
    },
  };
}

/** Rocks to and fro for as long as the screen is in front. */
export function useRocking() {
  const [rotation] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const isMounted = useIsMounted();
  useFocusEffect(
    useCallback(() => {
      if (isStill) return;
      // Belongs to this one focus: a leg left over from an earlier focus sees its own false and
      // cannot start a second chain.
      let isFocused = true;
      const rock = (toValue: number) =>
        launchTimingAnimation(
          rotation,
          ROCKING_MS,
          linear,
          toValue,
          () => isFocused && isMounted.current && rock(1 - toValue),
        );
      // Each finished leg starts the opposite one, to 1, then 0, then 1. Blurring does not stop
      // the current leg, only the next.
      rock(1);
      return () => {
        isFocused = false;
      };
    }, [rotation, isStill, isMounted]),
  );
  // A value of 0.5 gives 27.5 degrees.
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "55deg"] });
  return { transform: [{ rotate }] };
}
