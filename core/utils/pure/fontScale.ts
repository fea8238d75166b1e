/** The largest font scale that texts of a fixed layout follow. */
export const MAX_FONT_SIZE_MULTIPLIER = 2;

/** From here on, what stands side by side is stacked. */
const LARGE_TEXT = 1.3;

export const isFontScaleOverThreshold = (fontScale: number, threshold: number = LARGE_TEXT) =>
  fontScale > threshold;

/** For text that does not grow by itself, such as HTML. */
export const getFontSize = (fontScale: number, size: number) =>
  Math.round(size * Math.min(fontScale, MAX_FONT_SIZE_MULTIPLIER));
