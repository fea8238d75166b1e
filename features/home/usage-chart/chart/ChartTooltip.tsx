/*
 * Places a small box with a name and an amount near a spot, in the coordinates of the chart. The
 * box has a fixed size, so its position follows from arithmetic without measuring it first.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { Spot } from "../scale";
import { ExpandingRing } from "./ExpandingRing";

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
  // Centred on the spot but kept within the chart: at a width of 300, a spot at 290 gives 172
  // instead of 226, and one at 20 gives 0 instead of -44.
  const left = Math.max(0, Math.min(spot.x - WIDTH / 2, chartWidth - WIDTH));
  // Negative when the box would stick out at the top; it then goes below the spot.
  const above = spot.y - HEIGHT - Spacing.M;
  // Scaled or wrapped words would not fit the fixed height.
  const words = { allowFontScaling: false, numberOfLines: 1, customStyle: styles.words };
  return (
    <>
      <ExpandingRing {...spot} color={color} />
      <View style={[styles.tooltip, { left, top: above >= 0 ? above : spot.y + Spacing.M }]}>
        <TextWithStyle {...words} styleName="bodyXxsRegular" text={name} />
        <TextWithStyle {...words} styleName="bodySmMedium" text={amount} />
      </View>
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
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
