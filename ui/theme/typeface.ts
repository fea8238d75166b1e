// Ascent and descent of the typeface, as a share of the font size.
const NATURAL_LINE_HEIGHT = 1.3;

/** The height of a line in the medium face when its style sets no line height. */
export function getTextSizeTovaneMedium(fontSize: number): number {
  return fontSize * NATURAL_LINE_HEIGHT;
}
