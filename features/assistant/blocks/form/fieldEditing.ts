/*
 * Decides whether an input is drawn as a text field, and settles its masking, keyboard, shown text
 * and stored value. Amounts and card numbers are stored without display marks: getFormattedValue
 * adds the dollar sign or the spaces, and valueOfTyped strips them from the text that the field
 * hands back. For inputs without a rule of their own the keyboard also steers the cleaning, since
 * a number pad means that only digits are kept.
 */
import { asShortExpiry, asZipCode, keptPhoneNumber } from "@quarvel/core/utils/pure";
import { withDecimalPoint } from "@quarvel/features/dialog";
import type { KeyboardTypeOptions } from "react-native";
import type { FormInput, InputType } from "../records";
import { digitsOf, textIn } from "./fieldChecks";

const TYPED: InputType[] = [
  "textBox",
  "orderNumber",
  "securityCode",
  "zipCode",
  "amount",
  "phoneNumber",
  "creditCardNumber",
  "expirationDate",
];
const BANK_KEYS = ["bankingNumber", "bankAccountNumber"];
const ZIP_KEYS = ["zipCode", "BillingZIP"];
const DIGIT_KEYS = ["routingNumber", ...ZIP_KEYS, ...BANK_KEYS];
const DIGIT_TYPES: InputType[] = ["securityCode", "phoneNumber", "creditCardNumber", "expirationDate"];

export const shouldRenderField = ({ type, val }: FormInput) => TYPED.includes(type) && !Array.isArray(val);

export const isMasked = ({ key, maskEnable }: FormInput) => !!maskEnable || BANK_KEYS.includes(key);

export function getKeyboardTypeForInput({ type, key, digitsOnly }: FormInput): KeyboardTypeOptions {
  if (type === "amount" || type === "orderNumber") return "numeric";
  return digitsOnly || DIGIT_KEYS.includes(key) || DIGIT_TYPES.includes(type) ? "number-pad" : "default";
}

/** What a field shows of its value. */
export function getFormattedValue(input: FormInput): string {
  if (input.type === "amount") return input.val || input.val === 0 ? `$${input.val}` : "";
  const isGrouped = input.type === "creditCardNumber" && !isMasked(input);
  // The lookahead adds a space only where another digit follows: "123456789" shows as "1234 5678
  // 9", and "1234" gets no trailing space.
  return isGrouped ? textIn(input).replace(/(\d{4})(?=\d)/g, "$1 ") : textIn(input);
}

/** The value that a field keeps of what was typed or pasted into it. */
export function valueOfTyped(input: FormInput, typed: string): string {
  const { type, key } = input;
  if (type === "amount") return asAmount(typed);
  if (type === "expirationDate") return asShortExpiry(typed);
  if (type === "creditCardNumber") return digitsOf(typed).slice(0, 19);
  if (type === "phoneNumber") return keptPhoneNumber(typed);
  if (type === "zipCode" || ZIP_KEYS.includes(key)) return asZipCode(typed);
  const kept = getKeyboardTypeForInput(input) === "number-pad" ? digitsOf(typed) : typed;
  // Without a `length` the slice keeps the whole text.
  return kept.slice(0, input.length);
}

/**
 * The pattern keeps one separator and at most two digits after it, so "12.345" at that point ends
 * as "12.34".
 */
const asAmount = (typed: string): string =>
  /^\d*([.,]\d{0,2})?/.exec(withDecimalPoint(typed).replace(/[^\d.,]/g, ""))?.[0] ?? "";
