/**
 * Kinds of map pin icon, with a union type derived from the values.
 */
export const MapPinIconType = { REGULAR: "regular", CAR: "car" } as const;
export type MapPinIconType = (typeof MapPinIconType)[keyof typeof MapPinIconType];
