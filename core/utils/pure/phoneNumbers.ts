/** The ten digits of a US number, however it was written; nothing when it is not one. */
function usDigits(text: string | undefined): string | undefined {
  const digits = (text ?? "").replace(/\D/g, "").replace(/^1(?=\d{10}$)/, "");
  return digits.length === 10 ? digits : undefined;
}

const grouped = (digits: string) => `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`;

/** International form for links that start a text message; with `false` the form that people read. */
export function getFormattedUSPhoneNumber(number: string | undefined, international = true): string {
  const digits = usDigits(number);
  if (!digits) return number ?? "";
  return international ? `+1 ${grouped(digits)}` : grouped(digits);
}

export const getFormattedUSSubscriberPhoneNumber = (number: string | undefined) =>
  getFormattedUSPhoneNumber(number, false);

/** What a phone field shows while its number is being typed; "" when the text is no US number. */
export function formatInputPhoneNumber(text: string | undefined): string {
  const digits = usDigits(text) ?? (text ?? "").replace(/\D/g, "");
  if (digits.length > 10) return "";
  if (digits.length > 6) return grouped(digits);
  return digits.length > 3 ? `(${digits.slice(0, 3)}) ${digits.slice(3)}` : digits;
}

/**
 * What a phone field keeps of what was typed, pasted or filled in: a whole number without its country's code. What fits
 * into no number stays as it is, to be told so.
 */
export const keptPhoneNumber = (typed: string): string => formatInputPhoneNumber(typed) || typed;

/** The same for a field that takes digits alone. Letters stay, to be told so. */
export const asPhoneDigits = (typed: string): string =>
  usDigits(typed) ?? typed.replace(/[^\p{L}\p{N}]/gu, "");

/** The digits of a line's number. A device's id may carry a tag after "_", which is no part of it. */
export const normalizePhone = (ctn: string) => ctn.replace(/_.*|\D/gs, "");

/** The form that people read, or its blank pattern for what is no line number. */
export function formatCtn(ctn: string | undefined): string {
  const digits = normalizePhone(ctn ?? "");
  return digits.length === 10 ? grouped(digits) : "(###) ###-####";
}

export const isSameDevice = (one: string | undefined, other: string | undefined) =>
  !!one && !!other && normalizePhone(one) === normalizePhone(other);

const KEYS = ["abc", "def", "ghi", "jkl", "mno", "pqrs", "tuv", "wxyz"];
const keyOf = (letter: string) =>
  String(2 + KEYS.findIndex((letters) => letters.includes(letter.toLowerCase())));

/** What a link says of its number. iPhones write blanks as "%20". */
function linkedNumber(link: string): string {
  const number = link.replace(/^tel:/i, "");
  if (number === link) return link;
  try {
    return decodeURIComponent(number);
  } catch {
    return number;
  }
}

/** What a phone dials for a number as people write it: "800-QUARVEL", "(800) 555-0100 ext. 12", or a "tel:" link. */
export function dialledNumber(text: string): string {
  const [number = "", extension] = linkedNumber(text)
    // Before its first digit stand words, such as "Call".
    .replace(/^[^\d+*#]+/, "")
    .split(/(?:[\s;,]*\bext[a-zó]*[.=:]?|\s+x\.?)\s*(?=\d+\s*$)/i);
  const digits = number
    .replace(/[a-z]/gi, keyOf)
    .replace(/[^\d+*#,;]/g, "")
    // What follows a whole number is a remark, or the number once more in digits.
    .replace(/^((?:\+?1)?[2-9]\d{9})\d+/, "$1");
  // A comma waits for the other side to answer.
  return extension ? `${digits},${extension.trim()}` : digits;
}
