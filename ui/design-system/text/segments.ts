/**
 * Cuts marked text into passages in reading order. Marks are dropped, the words between them
 * become plain passages, and each link carries its place among the links, counted from 0.
 */
type TextSegment = { kind: "plain" | "bold"; text: string } | { kind: "link"; text: string; index: number };

/**
 * The lazy groups end at the nearest closing mark, so two links do not merge into one; the s flag
 * lets a passage run over a line break.
 */
const MARKS = /\[\[(.+?)\]\]|\*\*(.+?)\*\*/gs;

/** Splits "Read the **new** [[terms]]" into its plain, bold and link passages. */
export function parseFormattedText(text: string): TextSegment[] {
  const segments: TextSegment[] = [];
  let end = 0;
  let index = 0;
  for (const match of text.matchAll(MARKS)) {
    const [marked, link, bold] = match;
    // Marks that touch leave no gap, and then no empty plain passage is added.
    if (match.index > end) segments.push({ kind: "plain", text: text.slice(end, match.index) });
    if (link !== undefined) segments.push({ kind: "link", text: link, index: index++ });
    if (bold !== undefined) segments.push({ kind: "bold", text: bold });
    end = match.index + marked.length;
  }
  if (end < text.length) segments.push({ kind: "plain", text: text.slice(end) });
  return segments;
}
