/*
 * Animates height and opacity around content whose height is not known beforehand. The content is
 * laid out first, `onLayout` stores its height, and the effect then starts the move. After
 * closing, the content is unmounted and its height forgotten, so the next opening measures afresh.
 */
import { customEasing, Delays, Durations } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";

interface FoldableProps {
  isOpen: boolean;
  /** It has fully opened or closed. */
  onEnd?: () => void;
  children: ReactNode;
}

const timing = { duration: Durations.M, easing: customEasing.efficientOutApp };

/** Makes room before its content appears, and takes the room back after it has faded. */
export function Foldable({ isOpen, onEnd, children }: FoldableProps) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  const [contentHeight, setContentHeight] = useState(0);
  // Starts at 0 even when `isOpen` is true at first, so a message that mounts open still grows.
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  // Set while rendering, so that content is mounted for measuring as soon as it opens.
  if (isOpen && !isDrawn) setIsDrawn(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when it opens, closes or its content grows
  useEffect(() => {
    // Nothing can move before `onLayout` has told a height.
    if (!isDrawn || !contentHeight) return;
    const end = () => {
      if (!isOpen) {
        setIsDrawn(false);
        setContentHeight(0);
      }
      onEnd?.();
    };
    const fold = withTiming(isOpen ? contentHeight : 0, timing, (isFinished) => {
      // A move that is interrupted, as by reopening, must not unmount the content.
      if (isFinished) runOnJS(end)();
    });
    height.value = isOpen ? fold : withDelay(Delays.XS, fold);
    opacity.value = isOpen ? withDelay(Delays.XS, withTiming(1, timing)) : withTiming(0, timing);
  }, [isOpen, isDrawn, contentHeight]);

  const frame = useAnimatedStyle(() => ({ height: height.value, opacity: opacity.value }));
  const content = useAnimatedStyle(() => ({ opacity: opacity.value }));
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.frame, frame]}>
      <Animated.View
        style={[styles.content, content]}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Placed absolutely, the content keeps its full height while the frame is still at 0.
 */
const styles = StyleSheet.create({
  frame: { width: "100%", overflow: "hidden" },
  content: { position: "absolute", bottom: 0, left: 0, right: 0 },
});
