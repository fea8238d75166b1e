export const isAmexCard = (cardNumber: string | undefined): boolean =>
  /^3[47]/.test(cardNumber?.replaceAll(" ", "") ?? "");

/** How many digits a card's security code may have: four, as American Express has, until the card's number is there. */
export const securityCodeLength = (cardNumber: string | undefined): number =>
  !cardNumber || isAmexCard(cardNumber) ? 4 : 3;

export const isSecurityCode = (code: string, cardNumber: string | undefined): boolean =>
  /^\d{3,4}$/.test(code) && (!cardNumber || code.length === securityCodeLength(cardNumber));

/** Whether the digits are as many as their kind of card has, and pass its checksum. */
export function isValidCardNumber(digits: string): boolean {
  // Diners Club has 14 digits.
  const isWhole = isAmexCard(digits) ? digits.length === 15 : /^(\d{16}|3\d{13})$/.test(digits);
  return isWhole && passesLuhn(digits);
}

function passesLuhn(digits: string): boolean {
  const values = [...digits].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

/** Of a month with one digit only a stroke or a whole year tells that it is whole: "1/27" may be left of "01/27". */
export const withWholeMonth = (typed: string): string =>
  typed.replace(/^\s*([1-9])\s*\/\s*(?=(20\d\d\s*)?$)/, "0$1/");

/** What was typed of a card's last month, as "03/27". Browsers fill in "03/2027". */
export function asShortExpiry(typed: string): string {
  // Before a year that stands already, the month is being corrected.
  if (/^\d*\/\d\d$/.test(typed)) return typed.replace(/^(\d\d)\d+/, "$1");
  const digits = withWholeMonth(typed).replace(/\D/g, "");
  const [, month, year] = /^(\d\d)20(\d\d)/.exec(digits) ?? [];
  // "03/202" is a year under way: cut short, it would become 2020.
  const kept = month ? `${month}${year}` : digits.slice(0, /^\d\d20/.test(digits) ? 5 : 4);
  // The stroke comes with the third digit, so that it can be deleted.
  return kept.replace(/^(\d\d)(?=\d)/, "$1/");
}
