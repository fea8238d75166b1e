/*
 * Moves a gradient twice as high as its window slowly up and down behind a page. Two shared values
 * drive it: `opacity` for the intro and `drift`, from 0 to 1, for the position. The drift runs
 * only while the component is enabled, its screen has focus and reduced motion is off.
 */
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { Gradient } from "@quarvel/platform/gradient";
import { Gradient as gradients } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";

interface BgAnimationProps {
  isEnabled?: boolean;
  /** Shows the moving ground at once, without fading in. */
  skipIntro?: boolean;
  testId?: string;
}

/**
 * Mirrored below without repeating the last colour: a, b, c becomes a, b, c, b, a.
 */
const { colors } = gradients.ribbonGradient;
/** There and back again, so that the drift has no seam. */
const RIBBON = [...colors, ...colors.slice(0, -1).reverse()];
const DRIFT_MS = 12_000;
const INTRO_MS = 500;

/** The ribbon's colours as a slowly drifting ground behind a page. */
export function BgAnimation({ isEnabled = true, skipIntro = false, testId }: BgAnimationProps) {
  const isStill = useReducedMotion();
  const isSeen = useReadAtFocus((navigation) => isEnabled && (navigation?.isFocused() ?? true));
  const isMoving = isSeen && !isStill;
  const drift = useSharedValue(0);
  const opacity = useSharedValue(skipIntro ? 1 : 0);

  useEffect(() => {
    opacity.value = withTiming(1, { duration: INTRO_MS });
  }, [opacity]);

  useEffect(() => {
    if (!isMoving) return;
    // Cancelling leaves `drift` where it was, so a restart first goes back to 0 at the usual pace:
    // from 0.5 that takes 6,000 ms, from 0 no time.
    const back = withTiming(0, { duration: DRIFT_MS * drift.get() });
    drift.value = withSequence(back, withRepeat(withTiming(1, { duration: DRIFT_MS }), -1, true));
    return () => cancelAnimation(drift);
  }, [drift, isMoving]);

  // The percentage refers to the ground's own height, 200% of the window, so -50% is exactly one
  // window and no edge comes into view.
  const ground = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: `${-50 * drift.value}%` }],
  }));

  // Stands after the hooks, which must run in the same order on every render.
  if (!isEnabled) return null;
  return (
    <View testID={testId} pointerEvents="none" style={[StyleSheet.absoluteFill, styles.window]}>
      <Animated.View style={[styles.ground, ground]}>
        <Gradient
          colors={RIBBON}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  ground: { height: "200%" },
});
