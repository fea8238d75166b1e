import { customEasing, useColors, ZIndex } from "@quarvel/ui/theme";
import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

type SingleDeviceProgressBarProps = {
  /** Among stacked bars; 0 lies in front. */
  barIndex?: number;
  isMultipleDevicesExists?: boolean;
  barBackgroundColor?: string;
  /** How much of the track the bar fills, as a percent text. */
  usage?: string;
  customStyle?: StyleProp<ViewStyle>;
  /** The bar shows one device's own usage, and grows after the others. */
  isIndividualUsageProgressBar?: boolean;
  /** A change makes the bar grow anew. */
  usagePercentage?: number;
};

/** A bar that grows inside a usage track. Several may lie in one track, one for each device. */
export function SingleDeviceProgressBar({
  barIndex,
  isMultipleDevicesExists = false,
  barBackgroundColor,
  usage = "0%",
  customStyle,
  isIndividualUsageProgressBar = false,
  usagePercentage = 1,
}: SingleDeviceProgressBarProps) {
  const { FLOATING_CARD } = useColors();
  const percent = useSharedValue(0);
  const isOneOfStack = isMultipleDevicesExists && !isIndividualUsageProgressBar;
  const delayMs = isMultipleDevicesExists && isIndividualUsageProgressBar ? 270 : 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the percentage only says when to grow anew.
  useEffect(() => {
    const growth = { duration: isOneOfStack ? 790 : 590, easing: customEasing.cubicOutApp };
    percent.value = withDelay(delayMs, withTiming(Number.parseInt(usage, 10) || 0, growth));
  }, [usage, usagePercentage]);
  const grown = useAnimatedStyle(() => ({ width: `${percent.value}%` }));

  const isFront = barIndex === 0;
  const bar: ViewStyle = {
    height: "100%",
    borderRadius: 9,
    // Parts the bars of one track.
    borderRightColor: FLOATING_CARD,
    borderRightWidth: isFront ? 3 : 2,
    zIndex: isFront ? ZIndex.MODAL_VISIBLE : 0,
    position: isMultipleDevicesExists ? "absolute" : "relative",
  };
  return (
    <Animated.View
      testID="SingleDeviceProgressBar_TestId"
      style={[bar, customStyle, { backgroundColor: barBackgroundColor }, grown]}
    />
  );
}
