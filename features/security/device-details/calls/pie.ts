interface Point {
  x: number;
  y: number;
}

/** Angles are degrees, clockwise from the top. */
export function polarToCartesian(cx: number, cy: number, r: number, angle: number): Point {
  "worklet";
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: cx + r * Math.cos(radians), y: cy + r * Math.sin(radians) };
}

/** The outline of a slice. One of 360 degrees has none: an arc cannot end where it begins. */
export function describePie(cx: number, cy: number, r: number, startAngle: number, endAngle: number): string {
  "worklet";
  const from = polarToCartesian(cx, cy, r, endAngle);
  const to = polarToCartesian(cx, cy, r, startAngle);
  const isLarge = endAngle - startAngle > 180 ? "1" : "0";
  return ["M", cx, cy, "L", from.x, from.y, "A", r, r, "0", isLarge, "0", to.x, to.y, "Z"].join(" ");
}
