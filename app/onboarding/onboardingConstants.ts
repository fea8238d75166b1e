import { Space, WINDOW_HEIGHT } from "@quarvel/ui/design-system/tokens";

// What the layout rules go by.
/** The least free room under a panel's content: the page dots and the way out stand there. */
export const FOOTER_SAFE_PADDING = 0.23 * WINDOW_HEIGHT;
/** The share of the window that content may fill before it scrolls. */
export const SCROLL_THRESHOLD_RATIO = 0.85;
export const DISABLE_SCROLL_AT_FONT_SCALE = 1;
export const FONT_SCALE_EPSILON = 0.01;
export const FONT_SCALE_EPSILON_DEFAULT = 0.001;

// Pieces of a panel.
export const IMAGE_CONTAINER_HEIGHT_RATIO = 0.63;
export const TITLE_TOP_MARGIN_RATIO = 0.04;
export const DISMISS_BUTTON_MARGIN_TOP = -10;

// The container around the panels.
export const SCROLL_CONTAINER_PADDING_BOTTOM = 120;
export const DISCLAIMER_BOTTOM_OFFSET = 0.1 * WINDOW_HEIGHT;
export const HEADER_TOP_OFFSET = 0;
export const HEADER_Z_INDEX = 10;
/** Where content begins that has no picture above it: below the header. */
export const CAROUSEL_TOP_OFFSET = 90;
export const CAROUSEL_IMAGE_TOP_OFFSET = 0;
export const CAROUSEL_LEFT_OFFSET = 0;
export const CAROUSEL_RIGHT_OFFSET = 0;
export const PAGE_CONTROL_LEFT_PERCENT = "50%";
export const PAGE_CONTROL_TRANSLATE_X = "-50%";
export const PAGE_CONTROL_BOTTOM_OFFSET = Space.xl;
export const BOTTOM_IMAGE_CONTAINER_FLEX = 0.35;
export const IMAGE_CONTAINER_BOTTOM_MARGIN_TOP_PX = 100;
