export const isAmexCard = (cardNumber: string | undefined): boolean =>
  /^3[47]/.test(cardNumber?.replaceAll(" ", "") ?? "");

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

/** What was typed of a card's last month, as "03/27". Browsers fill in "03/2027". */
export function asShortExpiry(typed: string): string {
  const digits = typed.replace(/\D/g, "").replace(/^(\d\d)20(\d\d)$/, "$1$2");
  // The stroke comes with the third digit, so that it can be deleted.
  return digits.slice(0, 4).replace(/^(\d\d)(?=\d)/, "$1/");
}
