/** Fills the first "[[key]]" of each key; what a later key finds in an earlier value is filled, too. */
export function formatShortLegal(values: Record<string, unknown>, template = ""): string {
  return Object.entries(values).reduce(
    // A function, since "$&" and its like mean something in a replacement text, and prices begin with "$".
    (text, [key, value]) => text.replace(`[[${key}]]`, () => String(value ?? "")),
    template,
  );
}

/** Keeps the words of a link on one line. */
export const nonBreakText = <Text extends string | undefined>(text: Text): Text =>
  text?.replaceAll(" ", "\u00a0") as Text;

export const isHtmlStructured = (text?: string): boolean => /^\s*<.*>/s.test(text ?? "");

/** How a long legal text is to be drawn. */
export const PayloadType = { HTML: "html", TEXT: "text" } as const;
export type PayloadType = (typeof PayloadType)[keyof typeof PayloadType];
