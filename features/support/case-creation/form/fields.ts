/*
 * Holds the rules for the form's fields: the mask, the length, the value to submit, the text to
 * show and the problem of a typed text. The functions look up the field's id in one table and fall
 * back to its mask type where the table has nothing. problemOf judges the result of
 * getUnformattedValue, which in turn asks getMaskOption whether the text is masked at all. A field
 * that gets a mask therefore also gets its text stripped before it is checked and submitted.
 */
import {
  isAmexCard,
  isSecurityCode,
  isValidCardNumber,
  securityCodeLength,
  Tempo,
} from "@quarvel/core/utils/pure";
import { type FormField, CaseCreationInputFieldId as Id } from "@quarvel/features/support/case-names";
import type { MaskOptions } from "@quarvel/ui/library/inputs/mask";

export const DATE_FORMAT = "MM/DD/YYYY";

const MASK_GROUP = "••••";
const CARD_KINDS = ["CC", "AMEX", "DINERS", "DISCOVER", "MASTERCARD", "VISA"];
const BANK_KINDS = ["BANK_ACCOUNT", "CHECKING", "SAVINGS"];

interface Rule {
  maxLength: number;
  minLength?: number;
  maskOptions?: MaskOptions;
  /** The format in which a secret may be shown again; the empty one shows nothing. */
  shownAs?: string;
}

/**
 * With one argument the length is exact: digits(9) sets both limits to 9 and makes a mask of nine
 * places. digits(4, 17) masks seventeen and needs at least four.
 */
const digits = (minLength: number, maxLength = minLength): Rule => ({
  minLength,
  maxLength,
  maskOptions: { mask: "9".repeat(maxLength) },
});

const fieldValidation = new Map<string, Rule>([
  [Id.CREDIT_CARD_NUMBER, { maxLength: 19, shownAs: "CC" }],
  [Id.CREDIT_CARD_CODE, { ...digits(3, 4), shownAs: "" }],
  [Id.ROUTING_NUMBER, digits(9)],
  [Id.BANK_ACCOUNT_NUMBER, { ...digits(4, 17), shownAs: "BANK_ACCOUNT" }],
  [Id.REFUND_ACCOUNT_NUMBER, { ...digits(4, 17), shownAs: "BANK_ACCOUNT" }],
  [Id.TARGET_ACCOUNT_NUMBER, digits(9)],
]);

/**
 * The lengths count the mask's own characters too, so the money sample allows 13, not just its
 * nine digits.
 */
const DEFAULT_MAX_LENGTH = {
  money: "$9,999,999.99".length,
  datetime: DATE_FORMAT.length,
  "credit-card": 19,
  custom: 60,
};

/**
 * Compares with undefined rather than testing for truth, because the card code's empty format must
 * count as secret as well.
 */
export const isSecret = ({ id }: FormField) => fieldValidation.get(id)?.shownAs !== undefined;

export function getMaskOption({ id, maskType }: FormField, cardNumber = ""): MaskOptions | undefined {
  // The card's rule has no mask of its own. Without this branch getUnformattedValue would take the
  // number for free text and leave its spaces in.
  if (id === Id.CREDIT_CARD_NUMBER) return { issuer: isAmexCard(cardNumber) ? "amex" : "visa-or-mastercard" };
  const own = fieldValidation.get(id)?.maskOptions;
  if (own) return own;
  if (maskType === "money")
    return { precision: 2, separator: ".", delimiter: ",", unit: "$", suffixUnit: "" };
  return maskType === "datetime" ? { format: DATE_FORMAT } : undefined;
}

export function getMaxLength({ id, maskType = "custom" }: FormField, cardNumber = ""): number {
  const maxLength = fieldValidation.get(id)?.maxLength ?? DEFAULT_MAX_LENGTH[maskType];
  // An Amex number has two characters fewer, digits and spaces together: 19 - 2 = 17.
  if (id === Id.CREDIT_CARD_NUMBER && isAmexCard(cardNumber)) return maxLength - 2;
  return id === Id.CREDIT_CARD_CODE ? securityCodeLength(cardNumber) : maxLength;
}

/** The empty text for a format that it does not know. */
export function getFormattedInput(value: string | undefined, format = ""): string {
  if (!value) return "";
  const lastFour = value.replace(/\D/g, "").slice(-4);
  if (CARD_KINDS.includes(format)) return [MASK_GROUP, MASK_GROUP, MASK_GROUP, lastFour].join(" ");
  if (BANK_KINDS.includes(format)) return `${MASK_GROUP} ${lastFour}`;
  return format === "CURRENCY" ? `$${value}` : "";
}

/** As it is submitted. Free text stays as it was typed. */
export function getUnformattedValue(field: FormField, typed: string): string {
  if (!getMaskOption(field)) return typed.trim();
  // A real day such as 03/10/2027 becomes 2027-03-10. Text that is no such day is only stripped
  // and so stays non-empty, which lets problemOf tell a wrong date from a missing one.
  const day = field.maskType === "datetime" && Tempo.strict(typed, DATE_FORMAT);
  return day ? Tempo.localDay(day) : typed.replace(/[$,\s]/g, "");
}

/** As the summary shows it: of a card or an account only the end, of a card's code nothing. */
export function getShownValue(field: FormField, typed: string): string {
  // For a choice the typed text is an option's id, so the title has to be looked up; an id that no
  // option has shows as nothing.
  if (field.languageOptions) return field.languageOptions.find(({ id }) => id === typed)?.title ?? "";
  return isSecret(field) ? getFormattedInput(typed, fieldValidation.get(field.id)?.shownAs) : typed.trim();
}

export function problemOf(field: FormField, typed: string, cardNumber: string | undefined, today: string) {
  const value = getUnformattedValue(field, typed);
  // isOptional excuses only an empty value. Once something is typed, the checks below apply to
  // optional fields too.
  if (!value) return field.isOptional ? undefined : "required";
  if (field.id === Id.CREDIT_CARD_NUMBER) return isValidCardNumber(value) ? undefined : "cardNumber";
  if (field.id === Id.CREDIT_CARD_CODE) return isSecurityCode(value, cardNumber) ? undefined : "incomplete";
  if (field.maskType === "money") return Number(value) > 0 ? undefined : "amount";
  if (field.maskType === "datetime") {
    if (!Tempo.strict(typed, DATE_FORMAT)) return "date";
    // Both sides must be year-first days of fixed width, so that comparing the text compares the
    // dates: "2027-03-11" > "2027-03-10". The strict check above keeps other text from getting
    // here.
    return value > today ? "futureDate" : undefined;
  }
  return value.length < (fieldValidation.get(field.id)?.minLength ?? 0) ? "incomplete" : undefined;
}
