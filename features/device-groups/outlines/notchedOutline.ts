const CORNER = 16;

export interface Notched {
  width: number;
  height: number;
  /** The corner is cut away right of and below this point. */
  notch: { x: number; y: number; radius: number };
}

/** A rounded rectangle with room for a round button at its lower right, stretched to a size in points. */
export function notchedOutline(
  { width, height, notch }: Notched,
  cardWidth = width,
  cardHeight = height,
): string {
  const at = (x: number, y: number) => `${(x * cardWidth) / width} ${(y * cardHeight) / height}`;
  const corner = (x: number, y: number) => `A${at(CORNER, CORNER)} 0 0 1 ${at(x, y)}`;
  return [
    `M${at(CORNER, 0)}`,
    `L${at(width - CORNER, 0)}`,
    corner(width, CORNER),
    `L${at(width, notch.y - CORNER)}`,
    corner(width - CORNER, notch.y),
    `L${at(notch.x + notch.radius, notch.y)}`,
    `A${at(notch.radius, notch.radius)} 0 0 0 ${at(notch.x, notch.y + notch.radius)}`,
    `L${at(notch.x, height - CORNER)}`,
    corner(notch.x - CORNER, height),
    `L${at(CORNER, height)}`,
    corner(0, height - CORNER),
    `L${at(0, CORNER)}`,
    corner(CORNER, 0),
    "Z",
  ].join("");
}

export const EDIT_MASK: Notched = { width: 150, height: 150, notch: { x: 108, y: 108.28, radius: 25.72 } };
export const TOVRIN_MASK: Notched = { width: 342, height: 141, notch: { x: 287, y: 85.276, radius: 32 } };
