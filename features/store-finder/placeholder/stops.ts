/** The share of the finder that its sheet takes at first; the map has the rest. */
export const LOWEST_STOP = 0.35;
