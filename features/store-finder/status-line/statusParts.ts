/** Words, a clock time and "p.m." or "p. m.", wherever they stand in the text. */
const STATUS_TEXT = /([\p{L}\p{M}\w\s]+)\s(\d{1,2}:\d{2})\s([A-Za-z]+\.(?:\sm\b|[A-Za-z]+))/u;

/** The parts of "Closes at 9:00 p.m."; all are empty when the text tells no time. */
export function getStatusLabelWithRegex(statusText = "") {
  const [, openingText = "", timeText = "", restText = ""] = STATUS_TEXT.exec(statusText) ?? [];
  return { openingText, timeText, restText };
}
