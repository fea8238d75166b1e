/*
 * Checks, by two tables, how typed card numbers are grouped and which problem a field's content
 * yields. The second table calls the rules while it is being built, so a rule that throws breaks
 * the loading of the tests and not a single row. Dates are passed in as text, which keeps the
 * results independent of the clock.
 */
import { expect, it } from "vitest";
import {
  cardNumberProblem,
  expiryProblem,
  formatCardNumber,
  nicknameProblem,
  routingNumberProblem,
  securityCodeProblem,
} from "./fieldRules";

// The first row has 16 digits, but American Express groups of 4, 6 and 5 hold 15, so the last
// falls away. The second loses its 17th digit in the same manner.
it.each([
  ["3782822463100051", "3782 822463 10005"],
  ["42424242424242421", "4242 4242 4242 4242"],
  ["4242-42 x", "4242 42"],
  ["", ""],
])("shows %j as %j", (typed, shown) => expect(formatCardNumber(typed)).toBe(shown));

it.each([
  ["a Visa", cardNumberProblem("4242 4242 4242 4242"), undefined],
  ["an American Express", cardNumberProblem("3782 822463 10005"), undefined],
  ["a Diners Club", cardNumberProblem("3056 9309 0259 04"), undefined],
  ["a slip of the finger", cardNumberProblem("4242 4242 4242 4224"), "wrongCardNumber"],
  ["a short number that adds up", cardNumberProblem("4242"), "wrongCardNumber"],
  ["a card in its last month", expiryProblem("03/27", "2027-03-31"), undefined],
  ["a card of last month", expiryProblem("02/27", "2027-03-01"), "pastExpiry"],
  ["a thirteenth month", expiryProblem("13/30", "2027-03-01"), "wrongExpiry"],
  ["three digits for American Express", securityCodeProblem("123", "3782"), "wrongSecurityCode"],
  ["a routing number", routingNumberProblem("021000021"), undefined],
  ["one with two digits swapped", routingNumberProblem("012000021"), "wrongRoutingNumber"],
  ["a linked account's name", nicknameProblem("Harbor Bank •••• 5512"), undefined],
  ["a nickname with a mark", nicknameProblem("Mine!"), "characterLimitWarning"],
  ["one of 33 letters", nicknameProblem("a".repeat(33)), "characterLimitWarning"],
  ["one of blanks", nicknameProblem("  "), "validationTextRequired"],
])("judges %s", (_what, problem, expected) => expect(problem).toBe(expected));
