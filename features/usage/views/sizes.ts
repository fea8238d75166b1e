/**
 * Measures of graphs and cards in one place; the widget's bar graph takes three of them.
 */
export const GRAPH_HEIGHT = 124;
export const NUMBER_OF_SECTIONS = 3;
export const SECTION_LINE_TYPE = "solid";
export const BAR_WIDTH = 24;
export const BAR_SPACING = 12;
export const ACTIVITY_LANDER_CARD_HEIGHT = 96;
export const ACTIVITY_LANDER_CARD_IMAGE_SIZE = 56;
export const ACTIVITY_LANDER_WIRELESS_CARD_IMAGE_HEIGHT = 72;
