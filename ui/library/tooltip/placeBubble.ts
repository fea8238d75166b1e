export type TooltipPlacement = "top" | "bottom";

export type Box = { x: number; y: number; width: number; height: number };

/** Between the anchor and its bubble, for the beak. */
export const BEAK_HEIGHT = 8;
const EDGE = 16;
const BEAK_FROM_CORNER = 20;

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/**
 * Where a bubble stands beside its anchor: on the other side when the wanted one has no room for it, and over the
 * anchor when large letters need more than either side has.
 */
export function placeBubble(
  anchor: Box,
  bubble: Pick<Box, "width" | "height">,
  layer: Pick<Box, "width" | "height">,
  placement: TooltipPlacement,
) {
  const above = anchor.y - BEAK_HEIGHT - bubble.height;
  const below = anchor.y + anchor.height + BEAK_HEIGHT;
  const fits = { top: above >= 0, bottom: below + bubble.height <= layer.height };
  const other = placement === "top" ? "bottom" : "top";
  const side = fits[placement] ? placement : fits[other] ? other : "bottom";
  const lowest = Math.max(0, layer.height - bubble.height);

  const middle = anchor.x + anchor.width / 2;
  const left = between(middle - bubble.width / 2, EDGE, Math.max(EDGE, layer.width - EDGE - bubble.width));
  const beakLeft = between(
    middle - left,
    BEAK_FROM_CORNER,
    Math.max(BEAK_FROM_CORNER, bubble.width - BEAK_FROM_CORNER),
  );
  return { side, top: side === "top" ? above : Math.min(below, lowest), left, beakLeft };
}
