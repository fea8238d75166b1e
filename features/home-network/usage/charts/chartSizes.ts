export const CHART_HEIGHT = 200;
export const CARD_CHART_HEIGHT = 120;
/** Of the words under a chart. */
export const LABELS_HEIGHT = 24;
