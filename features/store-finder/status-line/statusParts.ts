/** Words, a clock time and "p.m.", wherever they stand in the text. */
const STATUS_TEXT = /([\w\s]+)\s(\d{1,2}:\d{2})\s([A-Za-z]+\.[A-Za-z]+)/;

/** The parts of "Closes at 9:00 p.m."; all are empty when the text tells no time. */
export function getStatusLabelWithRegex(statusText = "") {
  const [, openingText = "", timeText = "", restText = ""] = STATUS_TEXT.exec(statusText) ?? [];
  return { openingText, timeText, restText };
}
