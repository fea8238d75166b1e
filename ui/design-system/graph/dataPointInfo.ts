/*
 * Works out where the bubble and the beak of a data point stand. `useDataPointInfoView` starts
 * from a guessed bubble width; its `onLayout` has to be attached to the bubble, as the measured
 * width flows back into `bubbleLeft` and moves it.
 */
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import type { LayoutChangeEvent, ViewStyle } from "react-native";

type Size = { width: number; height: number };

/** The bubble stands over its point as far as the chart's edges let it. */
export function bubbleLeft(x: number, bubbleWidth: number, containerSize?: Size): number {
  const centred = x - bubbleWidth / 2;
  if (!containerSize) return centred;
  const edge = Space.xs;
  const rightmost = containerSize.width - bubbleWidth - edge / 2;
  if (centred < rightmost) return Math.max(centred, -edge);
  // A point within two edges of the right side lets the bubble overhang by one edge, so that it
  // reaches nearer to its beak. With edge 8, width 300 and a bubble of 80, x = 290 gives 306 and
  // so 228 instead of 216.
  const isAtTheEdge = x + 2 * edge >= containerSize.width;
  return isAtTheEdge ? containerSize.width - bubbleWidth + edge : rightmost;
}

export type DataPointInfoOptions = { x: number; y: number; containerSize?: Size };

export function useDataPointInfoView({ x, y, containerSize }: DataPointInfoOptions) {
  const [background, transparent] = useColors("uiContainersNested", "uiGenericTransparent");
  const [width, setWidth] = useState<number>(Space._5Xl);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);

  // The bubble is raised by the beak's height, `Space.sm`, so the beak fills the gap between point
  // and bubble.
  const bubbleStyle: ViewStyle = {
    position: "absolute",
    left: bubbleLeft(x, width, containerSize),
    bottom: y + Space.sm,
    minWidth: Space._5Xl,
    paddingVertical: Space.xs,
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius._8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: background,
    ...BoxShadow.shadowSm,
  };
  // A triangle that points down at the data point.
  const beakStyle: ViewStyle = {
    position: "absolute",
    left: x - Space.xs,
    bottom: y,
    width: 0,
    height: 0,
    borderLeftWidth: Space.xs,
    borderRightWidth: Space.xs,
    borderTopWidth: Space.sm,
    borderLeftColor: transparent,
    borderRightColor: transparent,
    borderTopColor: background,
    pointerEvents: "none",
  };
  return { bubbleStyle, beakStyle, onLayout };
}
