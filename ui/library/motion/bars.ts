/** Where on the home page a bar stands that comes into view. */
export const BarPosition = { TOP: "top", BOTTOM: "bottom" } as const;
export type BarPosition = (typeof BarPosition)[keyof typeof BarPosition];

/** How far the bottom bar moves to be out of view: its height and the strip beneath it that belongs to the phone. */
export const BAR_HEIGHT_BOTTOM = 56 + 34;
