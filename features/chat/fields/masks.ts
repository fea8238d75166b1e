import { handleCardIdentifier } from "@quarvel/features/dialog";

const SHOWN_DIGITS = 4;
const LONGEST_UNHIDDEN = 5;

/** For each digit of the number, whether it is hidden: all but the last four, once there are six. */
export function handleBankingNumber(value: string, maxLength: number): boolean[] {
  if (value.replace(/\D/g, "").length <= LONGEST_UNHIDDEN) return [...value].map(() => false);
  const length = Math.min(value.length, maxLength);
  return Array.from({ length }, (_, place) => place < length - SHOWN_DIGITS);
}

export const handleCreditCardNumber = (value: string): boolean[] =>
  handleBankingNumber(value, handleCardIdentifier(value) === "amex" ? 15 : 16);
