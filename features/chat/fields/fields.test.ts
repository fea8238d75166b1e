/*
 * Checks the rules for card numbers, expiry dates, lengths, hidden digits and tooltips by calling
 * the functions directly, without drawing a field.
 */
import { expect, it } from "vitest";
import { evaluateTooltip } from "./evaluateTooltip";
import { isValidCardNumber, isValidExpiryDate, isValidNumber } from "./fieldChecks";
import { handleBankingNumber, handleCreditCardNumber } from "./masks";

// Without its blanks the first number has thirteen digits, the least for visa. The last has
// seventeen, one more than the limit.
it.each([
  ["4222 2222 22222", true],
  ["5555555555554", false],
  ["3782822463100051", true],
  ["9999999999999999", false],
  ["42424242424242424", false],
])("the card number %s is valid: %s", (number, isValid) => {
  expect(isValidCardNumber(number)).toBe(isValid);
});

// The month itself already counts as expired, so in March "03/27" fails and "04/27" is the first
// to pass.
it.each([
  ["03/27", false],
  ["04/27", true],
  ["13/27", false],
  ["", false],
])("in March 2027 the expiry %j is valid: %s", (expiry, isValid) => {
  // Today is passed in, so the result does not depend on the day of the run.
  expect(isValidExpiryDate(expiry, "2027-03-10")).toBe(isValid);
});

it("judges a number by its length, and an account's by its least", () => {
  expect(isValidNumber("7870", "zipCode", 5)).toBe(false);
  expect(isValidNumber("123456", "textBox", 17, "bankAccountNumber", 4)).toBe(true);
});

it("hides all but the last four digits of a longer number", () => {
  // Turns the flags into a string, a dot for a hidden digit and a 9 for a shown one. Nine digits
  // give 9 - 4 = 5 dots.
  const drawn = (mask: boolean[]) => mask.map((isHidden) => (isHidden ? "•" : "9")).join("");
  expect(drawn(handleBankingNumber("12345", 17))).toBe("99999");
  expect(drawn(handleBankingNumber("123456789", 17))).toBe("•••••9999");
  expect(drawn(handleCreditCardNumber("378282246310005"))).toBe("•••••••••••9999");
});

it("explains a field by its own picture, else the usual one, else its text", () => {
  expect(evaluateTooltip("securityCode", "cvv", "/own.svg")).toMatchObject({ picture: "/own.svg" });
  expect(evaluateTooltip("securityCode", "cvv", "Four digits", true)).toMatchObject({
    picture: expect.stringContaining("amex"),
  });
  expect(evaluateTooltip("amount", "amount", "/own.SVG")).toEqual({ text: "/own.SVG" });
});
