/*
 * Draws three dots that fade in and out one after the other. Each Dot runs its own endless
 * animation, shifted by its place in the row.
 */
import { useThemeContext } from "@quarvel/features/chat/theme";
import { BorderRadius, Motion, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

export const TypingDots = () => (
  <View style={styles.dots}>
    {[0, 1, 2].map((place) => (
      <Dot key={place} delayMs={place * Motion.dur200} />
    ))}
  </View>
);

function Dot({ delayMs }: { delayMs: number }) {
  const backgroundColor = useThemeContext().colors.textcolor;
  const opacity = useSharedValue<number>(Opacity._40);
  useEffect(() => {
    // The delay is outside the repeat, so it is waited once and the dots stay shifted: by 0, 1 and
    // 2 times Motion.dur200. -1 repeats without end, and true runs each second pass backwards,
    // which avoids a jump from full to faint.
    opacity.value = withDelay(delayMs, withRepeat(withTiming(1, { duration: Motion.dur500 }), -1, true));
  }, [opacity, delayMs]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[styles.dot, { backgroundColor }, pulse]} />;
}

const styles = StyleSheet.create({
  dots: { flexDirection: "row", alignItems: "center", gap: Space._2Xs, height: Space.lg },
  dot: { width: Space.xs, height: Space.xs, borderRadius: BorderRadius.full },
});
