/*
 * Turns the donut's options into cleaned data, radii, angles and text props, all derived anew on
 * each render. The only state is the size of the drawing area, which `handleLayout` replaces once
 * the area is measured; the origin and the centre text follow it. The ring's radii depend on the
 * options alone, so a new layout moves the ring but does not scale it.
 */
import { getTextStyle } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import type { LayoutChangeEvent, ViewStyle } from "react-native";
import {
  DONUT_GRAPH_CONTAINER_SIZE,
  DONUT_GRAPH_DEFAULT_BORDER_WIDTH,
  DONUT_GRAPH_DEFAULT_CENTER_LABEL_PROPS,
  DONUT_GRAPH_DEFAULT_DIAMETER,
  DONUT_GRAPH_DEFAULT_RING_WIDTH,
  DONUT_GRAPH_TEXT_ANCHOR,
  DONUT_SLICE_LABEL_PROPS,
  type DonutCenterLabelProps,
  type DonutSliceLabelProps,
  TWO_PIE_ANGLES,
} from "./donutConstants";

export type DonutSlice = {
  value?: number;
  color?: string;
  /** The words on the slice's pill. */
  label?: string;
  /** The name of the icon before them. */
  icon?: string;
  /** In place of the graph's `sliceLabelProps`. */
  labelProps?: DonutSliceLabelProps;
};

/**
 * `y` is the value with a missing one set to 0. Negative values pass through here and are raised
 * to zero only when `DonutGraph` computes the angles.
 */
export type DonutDatum = DonutSlice & { y: number };

export type DonutOptions = {
  data?: readonly DonutSlice[];
  /**
   * Across the outer edge of the slices; the border lies outside it.
   */
  diameter?: number;
  /**
   * Measured inwards from the outer edge.
   */
  ringWidth?: number;
  /**
   * How far the track shows on either side of the slices.
   */
  borderWidth?: number;
  /** Rounds the slices' ends; by default fully. */
  cornerRadius?: number;
  startAngle?: number;
  /**
   * An absolute angle, not a sweep: -π/2 to π/2 gives the upper half of a ring. Left out, it is
   * one full turn after `startAngle`.
   */
  endAngle?: number;
  centerLabelProps?: DonutCenterLabelProps;
  sliceLabelProps?: DonutSliceLabelProps;
  testId?: string;
};

/** An angle within one turn. One below minus a full turn stays negative. */
export const normalizeAngle = (angle = 0) => (angle + TWO_PIE_ANGLES) % TWO_PIE_ANGLES;

/** The measures of the ring and of everything that is placed by it. */
export function useDonutGraph({
  data,
  diameter = DONUT_GRAPH_DEFAULT_DIAMETER,
  ringWidth = DONUT_GRAPH_DEFAULT_RING_WIDTH,
  borderWidth = DONUT_GRAPH_DEFAULT_BORDER_WIDTH,
  cornerRadius,
  startAngle = 0,
  endAngle,
  centerLabelProps = DONUT_GRAPH_DEFAULT_CENTER_LABEL_PROPS,
  sliceLabelProps = DONUT_SLICE_LABEL_PROPS,
  testId,
}: DonutOptions) {
  const defaultTextColor = useColors("textHeading");
  const [containerSize, setContainerSize] = useState({
    width: DONUT_GRAPH_CONTAINER_SIZE,
    height: DONUT_GRAPH_CONTAINER_SIZE,
  });
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setContainerSize({
      width: nativeEvent.layout?.width ?? DONUT_GRAPH_CONTAINER_SIZE,
      height: nativeEvent.layout?.height ?? DONUT_GRAPH_CONTAINER_SIZE,
    });

  // Checked at run time too, so that anything but a list gives an empty ring instead of failing in
  // `map`.
  const slices = Array.isArray(data) ? (data as readonly DonutSlice[]) : [];
  // The spread comes after the graph's `labelProps`, so a slice's own replace them as a whole and
  // are not merged: `{ shadow: "lg" }` drops the graph's `styleName`.
  const donutData = slices.map(
    (slice): DonutDatum => ({ labelProps: sliceLabelProps, ...slice, y: slice.value ?? 0 }),
  );
  const donutOrigin = { x: containerSize.width / 2, y: containerSize.height / 2 };
  const { fontSize, fontFamily } = getTextStyle(centerLabelProps.styleName);
  // The margin leaves the same room that `DonutGraph` passes on as the hole's diameter. With
  // diameter 160, ring 16 and border 2 it is 20 on each side, leaving 120, which is also 2 * (64 -
  // 4).
  const centerlabelDimensionStyle: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    margin: ringWidth + 2 * borderWidth,
  };

  // With diameter 200 and ring width 20, the radii are 100 outside, 80 inside and 90 for the
  // middle line where the pills sit, and the slices' ends are rounded by 10.
  return {
    containerSize,
    donutData,
    adjustedEndAngle: endAngle ?? startAngle + TWO_PIE_ANGLES,
    donutOrigin,
    donutSize: { width: diameter, height: diameter },
    borderWidth,
    radii: { outer: diameter / 2, inner: diameter / 2 - ringWidth, label: diameter / 2 - ringWidth / 2 },
    centerLabelTextProps: {
      fill: centerLabelProps.textColor ?? defaultTextColor,
      fontSize,
      fontFamily,
      textAnchor: DONUT_GRAPH_TEXT_ANCHOR,
      ...donutOrigin,
    } as const,
    centerlabelDimensionStyle,
    testId,
    sliceEdgeRadius: cornerRadius ?? ringWidth / 2,
    handleLayout,
  };
}
