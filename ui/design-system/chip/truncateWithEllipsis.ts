const ELLIPSIS = "…";

/** The text in at most so many characters, the ellipsis among them. */
export function truncateWithEllipsis(text: string, maxLength: number): string {
  // By character: an emoji is not cut in two.
  const characters = [...text];
  if (characters.length <= maxLength) return text;
  return characters.slice(0, Math.max(maxLength - 1, 0)).join("") + ELLIPSIS;
}
