type RibbonShape = {
  width: number;
  height: number;
  capHeight: number;
  hasTopCap: boolean;
  hasBottomCap: boolean;
  topLeftRadius: number;
  bottomLeftRadius: number;
  topCapRadius: number;
  bottomCapRadius: number;
  mirror: boolean;
};

const arc = (radius: number, sweep: 0 | 1, x: number, y: number) =>
  `A${radius} ${radius} 0 0 ${sweep} ${x} ${y}`;

/**
 * The outline of a band, from its upper left corner clockwise. A cap runs up (or down) along the right edge
 * in a hollow curve, so that the neighbouring band's round corner fits into it.
 */
export function ribbonPath(shape: RibbonShape): string {
  const { width, height, capHeight, hasTopCap, hasBottomCap } = shape;
  const top = hasTopCap ? capHeight : 0;
  const bottom = height - (hasBottomCap ? capHeight : 0);
  // Mirrored points run the other way round, and so do their curves.
  const x = (fromLeft: number) => (shape.mirror ? width - fromLeft : fromLeft);
  const convex = shape.mirror ? 0 : 1;
  const hollow = shape.mirror ? 1 : 0;

  const { topLeftRadius, bottomLeftRadius, topCapRadius, bottomCapRadius } = shape;
  const topEdge = hasTopCap
    ? `L${x(width - topCapRadius)} ${top}${arc(topCapRadius, hollow, x(width), top - topCapRadius)}`
    : `L${x(width)} ${top}`;
  const bottomEdge = hasBottomCap
    ? `L${x(width)} ${bottom + bottomCapRadius}${arc(bottomCapRadius, hollow, x(width - bottomCapRadius), bottom)}`
    : `L${x(width)} ${bottom}`;

  return [
    `M${x(0)} ${top + topLeftRadius}${arc(topLeftRadius, convex, x(topLeftRadius), top)}`,
    topEdge,
    bottomEdge,
    `L${x(bottomLeftRadius)} ${bottom}${arc(bottomLeftRadius, convex, x(0), bottom - bottomLeftRadius)}Z`,
  ].join("");
}
