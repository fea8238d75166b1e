import { customEasing, Durations } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { translate } from "./texts";

export interface ProgressBarProps {
  /** The filled share, 0 to 1. */
  progress?: number;
  /** -1 takes the parent's width. */
  width?: number;
  height?: number;
  color?: string;
  unfilledColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  /** How the bar moves to a new share. */
  animationType?: "timing" | "spring";
  durationMs?: number;
  /** What progresses. */
  accessibilityLabel?: string;
  /** One bar of several that a screen reader hears as one. */
  isPart?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SPRING = { damping: 18, stiffness: 150, mass: 1 };

const limited = (share: number) => Math.min(Math.max(share || 0, 0), 1);

/** What a screen reader is told of a bar. */
export const progressState = (label: string, now: number, max: number): ViewProps => ({
  accessible: true,
  accessibilityRole: "progressbar",
  accessibilityLabel: label,
  "aria-valuemin": 0,
  "aria-valuemax": max,
  "aria-valuenow": now,
});

/** A bar that fills from the left. */
export function ProgressBar({
  progress = 0,
  width = -1,
  height = 3,
  color,
  unfilledColor,
  borderColor,
  borderWidth = 0,
  borderRadius = 2,
  animationType = "timing",
  durationMs = Durations.M,
  accessibilityLabel = translate("progressBar.progress"),
  isPart = false,
  style,
  testID,
}: ProgressBarProps) {
  const share = limited(progress);
  const shown = useSharedValue(share);
  useEffect(() => {
    const timing = { duration: durationMs, easing: customEasing.supportiveInOutApp };
    shown.value = animationType === "spring" ? withSpring(share, SPRING) : withTiming(share, timing);
  }, [animationType, durationMs, share, shown]);
  // The spring swings beyond its target; the bar never does.
  const filled = useAnimatedStyle(() => ({ width: `${100 * Math.min(Math.max(shown.value, 0), 1)}%` }));

  return (
    <View
      testID={testID}
      {...(!isPart && progressState(accessibilityLabel, Math.round(100 * share), 100))}
      style={[
        {
          width: width === -1 ? undefined : width,
          alignSelf: width === -1 ? "stretch" : undefined,
          height: height + 2 * borderWidth,
          overflow: "hidden",
          backgroundColor: unfilledColor,
          borderColor,
          borderWidth,
          borderRadius,
        },
        style,
      ]}
    >
      <Animated.View style={[{ height, backgroundColor: color }, filled]} />
    </View>
  );
}
