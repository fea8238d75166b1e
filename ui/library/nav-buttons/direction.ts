/**
 * Offers the two sides as values and as a type.
 */
export const Direction = { LEFT: "left", RIGHT: "right" } as const;
export type Direction = (typeof Direction)[keyof typeof Direction];
