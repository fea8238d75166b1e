import { BorderRadius } from "@quarvel/ui/design-system/tokens";

export const GraphicShape = { ROUND: "round", SQUARE: "square", NONE: "none" } as const;

export type GraphicShapeName = (typeof GraphicShape)[keyof typeof GraphicShape];

const RADIUS = { round: BorderRadius.full, square: BorderRadius._16, none: BorderRadius.none };

/** Cards know more shapes; here those leave the corners alone. */
export const getShapeStyle = (shape: GraphicShapeName = GraphicShape.NONE) => ({
  borderRadius: RADIUS[shape],
});
