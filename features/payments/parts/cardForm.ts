/** How many characters the fields of a stored card take. */
export const inputFieldsData = {
  cardNumber: { minLength: 16, maxLength: 19 },
  expires: { minLength: 7, maxLength: 7 },
  securityCode: { minLength: 3, maxLength: 4 },
  zipCode: { minLength: 5, maxLength: 5 },
  paymentMethodName: { minLength: 0, maxLength: 32 },
} as const;

/** Puts the slash between month and year while they are typed. */
export function formatExpiry(typed: string): string {
  const digits = typed.replace(/\D/g, "");
  return digits.length <= 2 ? digits : `${digits.slice(0, 2)}/${digits.slice(2, 6)}`;
}

/** A field's state in a form, as a text field wants to be told. */
export const genericFormValidationError = (field?: { error?: { message?: string } }) =>
  field?.error ? { valid: false, message: field.error.message ?? "" } : { valid: true };
