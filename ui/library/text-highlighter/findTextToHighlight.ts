type TextPiece = { highlight: boolean; text: string };

const SPECIAL = /[\\^$.*+?()[\]{}|]/g;

/** Searched for as they are written: a bracket of the customer's is a bracket. */
function alternativesOf(searchWords: string, matchWordsSeparately: boolean): string[] {
  const parts = searchWords.trim().split("|");
  const words = matchWordsSeparately ? parts.flatMap((part) => part.split(/\s+/)) : parts;
  return words.filter(Boolean).map((word) => word.replace(SPECIAL, "\\$&"));
}

/** Cuts a text into pieces, those that match a search word apart from the rest. "|" stands between words. */
export function findTextToHighlight(
  text: string,
  searchWords?: string,
  matchWordsSeparately = false,
): TextPiece[] {
  const alternatives = alternativesOf(searchWords ?? "", matchWordsSeparately);
  if (alternatives.length === 0) return [{ highlight: false, text }];
  // A group in the pattern makes every second piece a match.
  return text
    .split(new RegExp(`(${alternatives.join("|")})`, "i"))
    .map((piece, position) => ({ highlight: position % 2 === 1, text: piece }))
    .filter((piece) => piece.text !== "");
}

/** The words that stand between "{{" and "}}", as search words. */
export const getBoldWord = (text: string): string =>
  Array.from(text.matchAll(/\{\{([^{}]+)\}\}/g), ([, word]) => word).join("|");

export const getCleanText = (text: string): string => text.replace(/\{\{|\}\}/g, "");
