import { withWholeMonth } from "@quarvel/core/utils/pure";

/** How many characters the fields of a stored card take. */
export const inputFieldsData = {
  cardNumber: { minLength: 16, maxLength: 19 },
  expires: { minLength: 7, maxLength: 7 },
  securityCode: { minLength: 3, maxLength: 4 },
  zipCode: { minLength: 5, maxLength: 5 },
  paymentMethodName: { minLength: 0, maxLength: 32 },
} as const;

/**
 * A card's last month as "03/2027", with its slash while it is typed. On the card it reads "03/27". A text that still
 * has the year of the one before it is being corrected: it is completed only when it comes in one piece.
 */
export function formatExpiry(typed: string, before = ""): string {
  const [, month = "", year] = /^(\d*)(\/\d{4})$/.exec(typed) ?? [];
  if (year && before.endsWith(year)) return month.slice(0, 2) + year;
  const digits = withWholeMonth(typed)
    .replace(/\D/g, "")
    .replace(/^(\d\d)(?!20)(\d\d)$/, (_, month, year) => `${month}20${year}`);
  return digits.length <= 2 ? digits : `${digits.slice(0, 2)}/${digits.slice(2, 6)}`;
}

/** A field's state in a form, as a text field wants to be told. */
export const genericFormValidationError = (field?: { error?: { message?: string } }) =>
  field?.error ? { valid: false, message: field.error.message ?? "" } : { valid: true };
