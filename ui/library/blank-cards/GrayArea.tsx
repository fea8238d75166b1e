/*
 * Draws the block from which the blank cards are built. An effect starts an endless fade on a
 * shared value, and an animated style carries that value to the view without rendering it again.
 */
import { BorderRadius, Durations, useDeprecatedColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

interface GrayAreaProps {
  height?: DimensionValue;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A grey block that comes and goes until the content is there. */
export function GrayArea({ height, width, style, testID }: GrayAreaProps) {
  const { TILE_BACKGROUND } = useDeprecatedColors();
  const isStill = useReducedMotion();
  const opacity = useSharedValue(1);
  useEffect(() => {
    // Fades from 1 to 0 and back, as -1 repeats without end and true reverses every other run.
    // With reduced motion the value stays at 1, a solid block.
    if (!isStill) opacity.value = withRepeat(withTiming(0, { duration: Durations["4XL"] }), -1, true);
  }, [isStill, opacity]);
  // Stands last in the style list, so an opacity in the caller's style has no effect.
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View
      testID={testID}
      style={[
        { height, width, backgroundColor: TILE_BACKGROUND, borderRadius: BorderRadius.S },
        style,
        pulse,
      ]}
    />
  );
}
