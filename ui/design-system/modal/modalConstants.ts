/**
 * The close icon's size, and swipe directions as value and type.
 */
export const CLOSE_ICON_SIZE = 32;

export const SwipeDirection = { UP: "up", DOWN: "down", RIGHT: "right", LEFT: "left" } as const;
export type SwipeDirection = (typeof SwipeDirection)[keyof typeof SwipeDirection];
