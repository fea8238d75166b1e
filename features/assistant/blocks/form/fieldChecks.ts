import { Tempo } from "@quarvel/core/utils/pure";
import { type CardBrand, expiryMonth, handleCardIdentifier, ValidateAmount } from "@quarvel/features/dialog";
import type { FormInput, InputType } from "../records";

export const digitsOf = (value: string) => value.replace(/\D/g, "");

export const textIn = ({ val }: FormInput) => (typeof val === "string" ? val : "");

/** One in another dialect, such as "(?i)^[a-z ]+$", counts as none: it would cost the whole form. */
export function getPattern({ regexp }: FormInput): RegExp | undefined {
  try {
    return regexp ? new RegExp(regexp) : undefined;
  } catch {
    return undefined;
  }
}

const isPhoneNumber = (value: string) => digitsOf(value).length === 10;

const CARD_LENGTHS: Partial<Record<CardBrand, [least: number, most: number]>> = {
  amex: [15, Number.POSITIVE_INFINITY],
  visa: [13, 16],
  mastercard: [16, Number.POSITIVE_INFINITY],
  discover: [16, Number.POSITIVE_INFINITY],
  diners: [14, 16],
};

export function validateCreditCardLength(cardNumber: string): boolean {
  const lengths = CARD_LENGTHS[handleCardIdentifier(cardNumber)];
  return !!lengths && lengths[0] <= cardNumber.length && cardNumber.length <= lengths[1];
}

/** A card is good until its month ends. */
export function isValidExpiryDate(expiry: string): boolean {
  const month = expiryMonth(expiry);
  return !!month && month >= Tempo().format("YYYY-MM");
}

/** Whether a required input lets the form go out. */
export function validateInputValue(input: FormInput): boolean {
  const { val, type } = input;
  if (!val && val !== 0) return false;
  if (type === "optionList" && Array.isArray(val)) return val.length > 0;
  if (type === "creditCardNumber") return validateCreditCardLength(textIn(input));
  if (type === "expirationDate") return isValidExpiryDate(textIn(input));
  if (type === "phoneNumber") return isPhoneNumber(textIn(input));
  if (type === "amount") {
    const { MaxPaymentAmount, RequiredMinPaymentAmount, minCheck } = input;
    return ValidateAmount(String(val), type, MaxPaymentAmount, RequiredMinPaymentAmount, minCheck === true);
  }
  return fitsPattern(input);
}

function fitsPattern(input: FormInput): boolean {
  const pattern = getPattern(input);
  const { val, type } = input;
  if (!pattern || Array.isArray(val)) return true;
  if (typeof val !== "string") return false;
  // The field writes "(555) 010-0142", where a pattern may want the digits alone.
  return pattern.test(val) || (type === "phoneNumber" && pattern.test(digitsOf(val)));
}

/** What a refused submission marks, in optional inputs too. */
export const isFaulty = (input: FormInput) => !validateInputValue(input) || !fitsPattern(input);

const FIXED_LENGTHS: Partial<Record<InputType, number>> = { zipCode: 5, expirationDate: 5 };

/** The one length that the value must have; its own, where any will do. */
const getInputValueLength = (input: FormInput) =>
  input.length ?? FIXED_LENGTHS[input.type] ?? textIn(input).length;

/** The error under a field. One that stopped the submission keeps it until it is mended. */
export function checkError(input: FormInput): string | undefined {
  const isWrong = (input.showErrors && isFaulty(input)) || isWrongAsTyped(input);
  return isWrong ? input.errorMessage : undefined;
}

function isWrongAsTyped(input: FormInput): boolean {
  const value = textIn(input);
  if (!value) return false;
  if (input.type === "phoneNumber") return !isPhoneNumber(value);
  const pattern = getPattern(input);
  if (!input.showErrors && !pattern?.test(value)) return !!pattern;
  if (input.type !== "amount") return value.length !== getInputValueLength(input);
  const maximum = input.maxPaymentAmount ?? input.MaxPaymentAmount;
  const minimum = input.requiredMinPaymentAmount ?? input.RequiredMinPaymentAmount;
  return !ValidateAmount(value, "amount", maximum, minimum, input.minCheck);
}
