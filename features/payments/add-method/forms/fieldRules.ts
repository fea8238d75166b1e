/*
 * Judges typed text and answers with undefined when it is fine, or else with the key of the words
 * to show. The rules keep no state, and the day comes in as an argument. An empty field yields the
 * required key before its form is looked at.
 */
import { isAmexCard, isSecurityCode, isValidCardNumber } from "@quarvel/core/utils/pure";
import { inputFieldsData } from "@quarvel/features/payments/parts";
import type { en } from "../texts.en";

/** What is wrong with a field, as the key of the words for it. */
export type Problem = keyof typeof en.addMethod | undefined;

const REQUIRED = "validationTextRequired";

export const digitsOf = (typed: string) => typed.replace(/\D/g, "");

/** Grouped as on the card. */
export function formatCardNumber(typed: string): string {
  // The groups may be empty and the pattern has no end anchor, so any run of digits matches and
  // surplus ones drop off. "424242" gives "4242", "42" and two empty groups, which the filter
  // removes to avoid trailing blanks.
  const groups = isAmexCard(digitsOf(typed))
    ? /^(\d{0,4})(\d{0,6})(\d{0,5})/
    : /^(\d{0,4})(\d{0,4})(\d{0,4})(\d{0,4})/;
  return (groups.exec(digitsOf(typed)) ?? []).slice(1).filter(Boolean).join(" ");
}

export function cardNumberProblem(cardNumber: string): Problem {
  const digits = digitsOf(cardNumber);
  if (!digits) return REQUIRED;
  return isValidCardNumber(digits) ? undefined : "wrongCardNumber";
}

/** A card pays to the end of its month. */
export function expiryProblem(expires: string, today: string): Problem {
  if (!expires) return REQUIRED;
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expires) ?? [];
  if (!month) return "wrongExpiry";
  // Both sides read year-month, so text order is time order: "2027-02" is before "2027-03", while
  // "2027-03" is not before itself. This needs `today` to begin with a four-digit year and a
  // two-digit month.
  return `20${year}-${month}` < today.slice(0, 7) ? "pastExpiry" : undefined;
}

const matching = (value: string, pattern: RegExp, problem: Problem): Problem =>
  value ? (pattern.test(value) ? undefined : problem) : REQUIRED;

export function securityCodeProblem(code: string, cardNumber: string): Problem {
  if (!code) return REQUIRED;
  return isSecurityCode(code, cardNumber) ? undefined : "wrongSecurityCode";
}

export const zipCodeProblem = (zipCode: string): Problem => matching(zipCode, /^\d{5}$/, "wrongZipCode");

export const bankAccountNumberProblem = (number: string): Problem =>
  matching(number, /^\d{4,17}$/, "wrongBankAccountNumber");

/** Its digits, weighed 3, 7, 1 in turn, add up to a multiple of ten. */
export function routingNumberProblem(number: string): Problem {
  const sum = [...number].reduce((total, digit, place) => total + Number(digit) * [3, 7, 1][place % 3]!, 0);
  // The pattern has to answer first: a letter makes the sum NaN, whose remainder counts as none.
  // For 021000021 the sum is 14 + 1 + 14 + 1 = 30, which passes; 012000021 gives 7 + 2 + 14 + 1 =
  // 24, which does not.
  return matching(number, /^\d{9}$/, "wrongRoutingNumber") ?? (sum % 10 ? "wrongRoutingNumber" : undefined);
}

export function nicknameProblem(nickname: string): Problem {
  if (nickname.trim().length > inputFieldsData.paymentMethodName.maxLength) return "characterLimitWarning";
  return matching(nickname.trim(), /^[A-Za-z\d\s•.]+$/, "characterLimitWarning");
}
