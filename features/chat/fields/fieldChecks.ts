import { Tempo } from "@quarvel/core/utils/pure";
import { type CardBrand, expiryMonth, handleCardIdentifier } from "@quarvel/features/dialog";

const FULL_CARD_LENGTH = 16;
const SHORTEST: Partial<Record<CardBrand, number>> = { visa: 13, diners: 14, amex: 15 };

const withoutBlanks = (value = "") => value.replace(/\s/g, "");

export const isBankAccountKey = (key?: string) => key === "bankAccountNumber" || key === "bankingNumber";

/** Brand and length alone: the bank checks the rest. */
export function isValidCardNumber(value?: string): boolean {
  const number = withoutBlanks(value);
  const brand = handleCardIdentifier(number);
  const shortest = SHORTEST[brand] ?? FULL_CARD_LENGTH;
  return brand !== "unknown" && number.length >= shortest && number.length <= FULL_CARD_LENGTH;
}

/** Judges the length of numbers, whatever the field's type. Any text that is no number passes. */
export function isValidNumber(
  value: string,
  _type: string,
  length: number,
  key = " ",
  minLength = 0,
): boolean {
  const written = withoutBlanks(value);
  if (written.length === length) return true;
  if (isBankAccountKey(key) && written.length >= minLength) return true;
  return Number.isNaN(Number(written));
}

/** "MM/YY". A card that expires this month is refused. */
export function isValidExpiryDate(value?: string, today = Tempo.today()): boolean {
  return (expiryMonth(value) ?? "") > today.slice(0, 7);
}
