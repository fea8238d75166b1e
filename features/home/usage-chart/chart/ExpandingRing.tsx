/*
 * Animates a circle outline from a single shared value that runs from 0 to 1. Scale follows it and
 * opacity runs against it, so the ring is invisible at the end though still mounted.
 */
import { Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { Spot } from "../scale";

const RING_WIDTH = 60;

/** Spreads once around a point of a chart, and is gone. */
export function ExpandingRing({ x, y, color }: Spot & { color: string }) {
  const spread = useSharedValue(0);
  // Runs on mount, not on a new x or y. The container closes one tooltip before it opens another,
  // which mounts a new ring.
  useEffect(() => {
    spread.value = withTiming(1, { duration: Durations["3XL"] });
  }, [spread]);
  const spreading = useAnimatedStyle(() => ({
    opacity: 1 - spread.value,
    transform: [{ scale: spread.value }],
  }));

  const place = { left: x - RING_WIDTH / 2, top: y - RING_WIDTH / 2 };
  return <Animated.View style={[styles.ring, place, { borderColor: color }, spreading]} />;
}

const styles = StyleSheet.create({
  ring: {
    position: "absolute",
    width: RING_WIDTH,
    height: RING_WIDTH,
    borderRadius: RING_WIDTH / 2,
    borderWidth: 2,
  },
});
