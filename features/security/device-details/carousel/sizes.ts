export const ITEM_CARD_WIDTH = 240;
export const INACTIVE_SLIDE_SCALE = 0.8;
export const INACTIVE_SLIDE_OPACITY = 0.5;
/** Of the band while its phones load. */
export const TOTAL_SKELETON_HEIGHT = 450;

export const DOT_SIZE = 6;
export const DOT_SPACING = 8;
export const DOT_STRETCH = 17;
