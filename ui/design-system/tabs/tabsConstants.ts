export const TABS_HEIGHT = 72;
export const ACTIVE_TAB = TABS_HEIGHT;
export const INACTIVE_TAB = ACTIVE_TAB - 8;
export const TAB_WIDTH = 167;
export const CONTENT_WIDTH_NORMAL = 142;
/** With large text. */
export const CONTENT_WIDTH_LARGE = 236;
export const INSETS_WIDTH = 42;
export const TAB_TEXT_MAX_CHARS = 30;
export const DEVICE_IMAGE_WIDTH = 15;
export const DEVICE_IMAGE_HEIGHT = 30;
export const IMAGE_SIZE_64 = 64;
export const HAMBURGER_ICON_SIZE = 24;
export const CHECK_ICON_SIZE = 24;
export const checkIconTestID = "checkIconID";
/** The sheet stays a moment after a choice, so that the choice can be seen. */
export const MODAL_EXIT_DELAY_MSECS = 2000;
