import { isKnownType, type KnownFieldType, type TextFieldType } from "./fieldTypes";
import { translate } from "./texts";
import { en } from "./texts.en";

export type ValidationResult = { valid: boolean; message?: string };

/** In English; the field says it in the customer's language. */
export const REQUIRED_FIELD_MESSAGE = en.textField.required;

// Letters of every language; names also have spaces, dots, commas, apostrophes and hyphens. Keyboards make long dashes.
const NAME = /^\p{L}[\p{L}\p{M}\s.,'’-]*$/u;
const ADDRESS = /^(?=.*[\p{L}\p{N}])[\p{L}\p{M}\p{N}\s.,:'’#/&()\p{Pd}]+$/u;

const PATTERN: Record<KnownFieldType, RegExp> = {
  firstName: NAME,
  lastName: NAME,
  email: /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/,
  // Ten to fifteen digits, grouped as one likes.
  phone: /^\+?\(?(?:\d[\s().\p{Pd}]*){10,15}$/u,
  addressLine1: ADDRESS,
  addressLine2: ADDRESS,
  city: NAME,
  state: NAME,
  // Five digits, with or without the four of the delivery route; or a Canadian code.
  zip: /^(?:\d{5}(?:-?\d{4})?|[a-z]\d[a-z][\s-]?\d[a-z]\d)$/i,
};

export function validateValue(
  type: TextFieldType | undefined,
  value: string | undefined,
  required = false,
): ValidationResult {
  // What was copied may bring signs that nobody sees.
  const text = value?.replace(/\p{Cf}/gu, "").trim() ?? "";
  if (!text) return required ? { valid: false, message: translate("textField.required") } : { valid: true };
  if (!isKnownType(type) || PATTERN[type].test(text)) return { valid: true };
  return { valid: false, message: translate(`textField.invalid.${type}`) };
}
