import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Durations, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { Spot } from "../scale";

const RING_WIDTH = 60;
const WIDTH = 128;
const HEIGHT = 48;

interface ChartTooltipProps {
  spot: Spot;
  chartWidth: number;
  name: string;
  amount: string;
  color: string;
}

/** Tells of a tapped point, around which a ring spreads once. */
export function ChartTooltip({ spot, chartWidth, name, amount, color }: ChartTooltipProps) {
  const styles = useStyles();
  const spread = useSharedValue(0);
  useEffect(() => {
    spread.value = withTiming(1, { duration: Durations["3XL"] });
  }, [spread]);
  const ring = useAnimatedStyle(() => ({ opacity: 1 - spread.value, transform: [{ scale: spread.value }] }));

  const left = Math.max(0, Math.min(spot.x - WIDTH / 2, chartWidth - WIDTH));
  const above = spot.y - HEIGHT - Spacing.M;
  const words = { allowFontScaling: false, numberOfLines: 1, customStyle: styles.words };
  return (
    <>
      <Animated.View
        style={[
          styles.ring,
          { left: spot.x - RING_WIDTH / 2, top: spot.y - RING_WIDTH / 2, borderColor: color },
          ring,
        ]}
      />
      <View style={[styles.tooltip, { left, top: above >= 0 ? above : spot.y + Spacing.M }]}>
        <TextWithStyle {...words} styleName="bodyXxsRegular" text={name} />
        <TextWithStyle {...words} styleName="bodySmMedium" text={amount} />
      </View>
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  ring: {
    position: "absolute",
    width: RING_WIDTH,
    height: RING_WIDTH,
    borderRadius: RING_WIDTH / 2,
    borderWidth: 2,
  },
  tooltip: {
    position: "absolute",
    width: WIDTH,
    height: HEIGHT,
    justifyContent: "center",
    paddingHorizontal: Spacing.XS,
    borderRadius: BorderRadius.S,
    backgroundColor: colors.HIGH_EMPHASIS,
  },
  words: { color: colors.HIGH_EMPHASIS_REV, textAlign: "center" },
}));
