export interface Run {
  kind: "plain" | "bold" | "phone";
  text: string;
}

/** The longest span whose markers touch its words. */
const BOLD_REGEX = /\*\*(\S(?:.*\S)?)\*\*/;
const SQUARE_BRACKET_REGEX = /\[\[(.*?)\]\]/;

/** The support services' markup: `**bold**` and `[[800-555-0100]]`, a number to dial. */
export function markedRuns(text: string): Run[] {
  // A split leaves what a pattern caught at the odd places.
  return text
    .split(BOLD_REGEX)
    .flatMap((span, spanIndex) =>
      span.split(SQUARE_BRACKET_REGEX).map((piece, index): Run => {
        if (index % 2) return { kind: "phone", text: piece };
        return { kind: spanIndex % 2 ? "bold" : "plain", text: piece };
      }),
    )
    .filter((run) => run.text !== "");
}
