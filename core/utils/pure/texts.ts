export const isBlank = (text: string | null | undefined): boolean => !text?.trim();

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Names as they are written on letters: "SAN JOSE" and "san jose" become "San Jose", "McKinney" stays. */
export function capitalizeSentence<Text extends string | undefined>(text: Text): Text {
  return text?.replace(/[^\s-]+/g, (word) =>
    capitalize(word === word.toUpperCase() ? word.toLowerCase() : word),
  ) as Text;
}

/** Phones' keyboards write "--" and quotation marks as signs that no router takes. This puts the plain ones back. */
export const withPlainSigns = (typed: string): string =>
  typed.replace(/—/g, "--").replace(/–/g, "-").replace(/[“”]/g, '"').replace(/[‘’]/g, "'");

/** Fills the placeholders of a label from the back end ("Trade in your [[make]] [[model]]") in their order. */
export function replaceBracketsWithValue(
  template: string | undefined,
  ...values: (string | number | undefined | readonly (string | number | undefined)[])[]
): string {
  const left = values.flat();
  return (template ?? "").replace(/\[\[.*?\]\]|\[.*?\]/g, (placeholder) =>
    left.length ? String(left.shift() ?? "") : placeholder,
  );
}

/** The web links in a text; for `match` and `replace`, which look for all of them. */
export const urlRegex = /\bhttps?:\/\/[^\s<>"']+[^\s<>"'.,;:!?)\]]/gi;

/** The first name that says something. */
export const getDisplayName = (names: readonly (string | null | undefined)[]): string =>
  names.find((name) => !isBlank(name)) ?? "";

/** "Sam Rivera" becomes "Sam R." */
export function createNickName(firstName?: string, lastName?: string): string {
  const [first, last] = [firstName?.trim(), lastName?.trim()];
  if (!first || !last) return first || last || "";
  return `${first} ${last.charAt(0)}.`;
}
