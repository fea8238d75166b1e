/*
 * Draws a loading ring from two circles: a full one that stands still and, laid over it, a quarter
 * arc in an animated view. A shared value runs from 0 to 360 degrees and the animated style makes
 * a rotation of it, so the turning needs no React render.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { type EasingFunction, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";

interface ActivityIndicatorProps {
  size: number;
  /** Milliseconds for a full turn. */
  speed?: number;
  /** Of each turn; a worklet, such as the theme's curves. */
  easing?: EasingFunction;
  style?: StyleProp<ViewStyle>;
}

/** A faint ring with a segment that runs round it. */
export function ActivityIndicator({
  size,
  speed = TimeInMs.SECOND,
  easing = Easing.linear,
  style,
}: ActivityIndicatorProps) {
  const { BLUE, GRAY_300 } = useColors();
  const angle = useSharedValue(0);
  useEffect(() => {
    // Back to the start first, so that a new speed or easing begins with a full turn and not at
    // the angle reached. The -1 then repeats the turn without end.
    angle.value = 0;
    angle.value = withRepeat(withTiming(360, { duration: speed, easing }), -1);
  }, [angle, speed, easing]);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  return (
    <View testID="loadingRing" style={[style, { width: size, height: size }]}>
      <Ring color={GRAY_300} />
      <Animated.View style={[StyleSheet.absoluteFill, turn]}>
        <Ring color={BLUE} share={0.25} />
      </Animated.View>
    </View>
  );
}

/**
 * With half of the stroke of 12, the ring reaches 49 from the centre and stays inside the box's
 * 50.
 */
const RADIUS = 43;
/**
 * About 270 in units of the view box. A share of 0.25 draws a dash of about 67.5, and the gap
 * after it is as long as the whole ring, so no second dash appears.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const Ring = ({ color, share = 1 }: { color: string; share?: number }) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100">
    <Circle
      cx={50}
      cy={50}
      r={RADIUS}
      fill="none"
      stroke={color}
      strokeWidth={12}
      strokeLinecap="round"
      strokeDasharray={share < 1 ? [LENGTH * share, LENGTH] : undefined}
    />
  </Svg>
);
