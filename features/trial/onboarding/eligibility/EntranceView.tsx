/*
 * Fades and grows its children into place on mounting, driving two shared values with the timing
 * and spring from motion.ts.
 */
import { type ReactNode, useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { tryQuarvelOpacityTimingConfig, tryQuarvelScaleSpringConfig } from "../motion";

const SMALLER = 0.96;

/** Comes in a little smaller and faded, and settles. */
export function EntranceView({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(SMALLER);
  // Both shared values keep their identity between renders, so this runs on mounting only and new
  // children do not replay it.
  useEffect(() => {
    opacity.value = withTiming(1, tryQuarvelOpacityTimingConfig);
    scale.value = withSpring(1, tryQuarvelScaleSpringConfig);
  }, [opacity, scale]);
  const entrance = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ scale: scale.value }],
  }));
  // The entrance comes last so that its opacity and transform win over the caller's.
  return <Animated.View style={[style, entrance]}>{children}</Animated.View>;
}
