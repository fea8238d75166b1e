import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import type { Plot } from "./GraphFrame";

const BEAK = Space.sm;
const DISTANCE = Space.md;

type GraphTooltipProps = {
  plot: Plot;
  /** The point that it belongs to; `y` counts from the ground line. */
  x: number;
  y: number;
  children: ReactNode;
};

/** A bubble for a graph's `drawOver`. It keeps within what can be seen, and hangs under a point that stands high. */
export function GraphTooltip({ plot, x, y, children }: GraphTooltipProps) {
  const styles = useStyles();
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { width = 0, height = 0 } = size ?? {};
  const isAbove = y + DISTANCE + height <= plot.height || y < plot.height / 2;
  const left = Math.max(plot.seen.left, Math.min(x - width / 2, plot.seen.right - width));
  const edge = isAbove ? y + DISTANCE : y - DISTANCE;
  const opacity = size ? 1 : 0;

  return (
    <>
      <View style={[styles.beak, { opacity, left: x - BEAK / 2, bottom: edge - BEAK / 2 }]} />
      <View
        accessibilityLiveRegion="polite"
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.bubble, { opacity, left, bottom: isAbove ? edge : edge - height }]}
      >
        {children}
      </View>
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bubble: {
    ...BoxShadow.shadowMd,
    position: "absolute",
    // Near the right edge a browser would otherwise break the text into lines.
    marginRight: -999,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.surfaceInverseNeutral,
  },
  beak: {
    position: "absolute",
    width: BEAK,
    height: BEAK,
    backgroundColor: colors.surfaceInverseNeutral,
    transform: [{ rotate: "45deg" }],
    pointerEvents: "none",
  },
}));
