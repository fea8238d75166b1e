/*
 * Marks one point of a chart with a dot and, on request, a ring that swells and fades behind it.
 * The dot is placed absolutely in the plot and ignores pointer events, so presses reach the
 * columns beneath.
 */
import { LINE_POINTER_SIZE, LinePointerView } from "@quarvel/ui/design-system/graph";
import { BorderRadius, Motion, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from "react-native-reanimated";

const PULSES = 3;

interface UsageScatterPointProps {
  /**
   * This is the centre of the dot, as y is: half the pointer's size is taken off both before they
   * become left and bottom.
   */
  x: number;
  /** From the ground line. */
  y: number;
  color: string;
  isPulsing?: boolean;
}

export function UsageScatterPoint({ x, y, color, isPulsing }: UsageScatterPointProps) {
  const ground = useColors("surfaceNeutral");
  return (
    <View style={[styles.place, { left: x - LINE_POINTER_SIZE / 2, bottom: y - LINE_POINTER_SIZE / 2 }]}>
      {isPulsing && <Ring color={color} />}
      <LinePointerView color={color} borderColor={ground} />
    </View>
  );
}

function Ring({ color }: { color: string }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    // The repeat does not run backwards, so each pulse starts again from 0. The last one rests at
    // 1, where the ring's opacity is 0, so nothing has to remove it.
    progress.value = withRepeat(withTiming(1, { duration: Motion.dur1000 }), PULSES);
  }, [progress]);
  // Halfway through a pulse the ring is at twice its size with an opacity of 0.25.
  const spreading = useAnimatedStyle(() => ({
    opacity: 0.5 * (1 - progress.value),
    transform: [{ scale: 1 + 2 * progress.value }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.ring, { backgroundColor: color }, spreading]} />
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", pointerEvents: "none" },
  ring: { borderRadius: BorderRadius.full },
});
