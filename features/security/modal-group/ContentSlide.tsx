import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import { useWindowSize } from "@quarvel/platform/appearance";
import { useColors } from "@quarvel/ui/theme";
import { type ReactNode, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { Slide } from "./ModalGroupContext";

interface ContentSlideProps {
  name: MobileSecurityModalName;
  slide: Slide;
  durationMs: number;
  draw: (name: MobileSecurityModalName) => ReactNode;
}

/** Lets the next content slide over the last one, which then goes. */
export function ContentSlide({ name, slide, durationMs, draw }: ContentSlideProps) {
  const backgroundColor = useColors("FLOATING_CARD");
  const { width, height } = useWindowSize();
  const isStill = useReducedMotion();
  const [arrived, setArrived] = useState(name);
  const way = useSharedValue(0);

  // Before the first picture of the new content, which would else stand in its place for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another content moves
  useLayoutEffect(() => {
    // Ends a slide that is still under way: its content is no longer the one to arrive.
    way.value = arrived === name || isStill ? 0 : 1;
    if (arrived === name) return;
    way.value = withTiming(0, { duration: isStill ? 0 : durationMs }, (isFinished) => {
      if (isFinished) scheduleOnRN(setArrived, name);
    });
  }, [name]);

  const isFromLeft = slide === "slideInLeft";
  const move = useAnimatedStyle(() => ({
    transform: isFromLeft ? [{ translateX: -width * way.value }] : [{ translateY: height * way.value }],
  }));
  // Keyed, so that a content that leaves is not begun anew.
  const layers = arrived === name ? [name] : [arrived, name];
  return (
    <View style={styles.place}>
      {layers.map((layer) => (
        <Animated.View
          key={layer}
          aria-hidden={layer !== name}
          style={[{ backgroundColor }, layer === name ? [styles.place, move] : styles.leaving]}
        >
          {draw(layer)}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1 },
  leaving: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
