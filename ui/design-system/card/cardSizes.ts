import { BorderRadius, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import type { DimensionValue, ImageProps, ViewStyle } from "react-native";

export const CardSize = { small: "small", large: "large" } as const;
export type CardSizeName = keyof typeof CardSize;

export const CardHeight = { full: "full", contentBase: "contentBase" } as const;
export type CardHeightName = keyof typeof CardHeight;

/** How the corners of a graphic are cut. `FULL` reaches the edges of its card. */
export const GraphicShape = { ROUND: "round", SQUARE: "square", FULL: "full", NONE: "none" } as const;
export type GraphicShapeName = (typeof GraphicShape)[keyof typeof GraphicShape];

type GraphicVariation = "image" | "imageWithBadge" | "icon";
type CardLayout = "horizontal" | "vertical";
type Sides = [width: DimensionValue | undefined, height: DimensionValue | undefined];

const corners = (radius: number): ViewStyle => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  borderBottomLeftRadius: radius,
  borderBottomRightRadius: radius,
});

const SHAPE_STYLES: Record<GraphicShapeName, ViewStyle> = {
  round: corners(BorderRadius.full),
  square: corners(BorderRadius._16),
  full: {
    borderTopLeftRadius: BorderRadius._16,
    borderBottomLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius.none,
    borderBottomRightRadius: BorderRadius.none,
  },
  none: corners(BorderRadius.none),
};

export const getShapeStyle = (shape: GraphicShapeName = "none"): ViewStyle => ({ ...SHAPE_STYLES[shape] });

/** The side of a graphic beside the texts. */
const GRAPHIC_SIDE = { small: Space._3Xl, large: Space._5Xl };

export const getIconSize = (size: CardSizeName): [width: number, height: number] =>
  size === "small" ? [IconSize._MD, IconSize._MD] : [IconSize._LG, IconSize._LG];

export const getGraphicContainerSize = (size: CardSizeName, isFull: boolean): Sides =>
  isFull ? [undefined, undefined] : [GRAPHIC_SIDE[size], GRAPHIC_SIDE[size]];

export function getVerticalGraphicContainerSize(isFull: boolean, variation: GraphicVariation): Sides {
  if (variation === "icon") return ["100%", undefined];
  return ["100%", isFull ? 200 : 160];
}

/** A full graphic takes its share of the width, every other keeps its own size. */
export const getGraphicContainerFlex = (size: CardSizeName, isFull: boolean) =>
  isFull ? { small: 3, large: 4 }[size] : undefined;

export const getContentTrailingContainerFlex = (isFull: boolean) => (isFull ? 7 : 1);

export const getContentTrailingContainerPadding = (isFull: boolean): ViewStyle =>
  isFull ? { paddingVertical: Space.md, paddingRight: Space.md } : {};

export const getCardHeight = (height: CardHeightName): ViewStyle =>
  height === "full" ? { height: "100%" } : {};

export const getCardMinHeight = (size: CardSizeName, layout: CardLayout) =>
  layout === "horizontal" ? GRAPHIC_SIDE[size] : GRAPHIC_SIDE.small;

export function getGraphicStyle(
  shape: GraphicShapeName,
  variation: GraphicVariation,
  layout: CardLayout,
): ViewStyle {
  if (layout === "horizontal" || variation === "icon" || shape !== "full") return getShapeStyle(shape);
  // Above the texts a full graphic meets the card's upper corners.
  return { borderTopLeftRadius: BorderRadius._16, borderTopRightRadius: BorderRadius._16 };
}

/** Product pictures are shown whole; a picture that fills a shape is cut to it. */
export const getResizeMode = (shape: GraphicShapeName): ImageProps["resizeMode"] =>
  shape === "full" || shape === "round" ? "cover" : "contain";
