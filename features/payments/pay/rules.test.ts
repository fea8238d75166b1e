/*
 * Tables of inputs and results for the pure rules behind the page: formatting and limits of an
 * amount, the share points may pay, and the status left after a payment.
 */
import { expect, it } from "vitest";
import { amountProblem, formatAsCurrency, standingAfter } from "./amount/amountRules";
import { getTrueMax } from "./points/pointsRules";
import { AMOUNT_PAID_STATUS, statusOf } from "./status/paidStatus";

// Everything but digits is dropped and the last two digits are cents, so "$12.3" is 123 cents.
it.each([
  ["", "$0.00"],
  ["5", "$0.05"],
  ["000123", "$1.23"],
  ["$1,234.569", "$12,345.69"],
  ["$12.3", "$1.23"],
])("typing %j gives %s", (typed, money) => expect(formatAsCurrency(typed)).toBe(money));

// Both limits belong to the allowed range.
it.each([
  ["9.99", "tooLow"],
  ["10.00", undefined],
  ["500.00", undefined],
  ["1000.00", "tooHigh"],
])("between 10 and 500, %s is %s", (amount, problem) => {
  expect(
    amountProblem(amount, { minAmount: { amountDue: "10.00" }, maxAmount: { amountDue: "500.00" } }),
  ).toBe(problem);
});

// With 10.00 mandatory on the card, 30.10 leaves 20.10, which is below the cap of 50; without a
// cap the result is 0.
it.each([
  ["100.00", "50.00", 50],
  ["30.10", "50.00", 20.1],
  ["5.00", "50.00", -5],
  ["100.00", undefined, 0],
])("of %s, with points worth %s, points pay %d at most", (total, maxRedemptionMonetary, most) => {
  expect(getTrueMax(total, { mandatoryCardAmount: "10.00", maxRedemptionMonetary })).toBe(most);
});

// Pending cents count as paid: 1000 cover the 10.00 that is late, 4000 the whole 40.00.
it.each([
  ["40.00", "10.00", 0, "UNDER_PAST_DUE"],
  ["40.00", "10.00", 1000, "REMAINING_BALANCE"],
  ["40.00", "0.00", 4000, "BALANCED_ACCOUNT"],
  ["-0.01", "0.00", 0, "ACCOUNT_CREDIT"],
] as const)(
  "owing %s, %s of it late, with %d cents to come: %s",
  (amountDue, amountPastDue, pendingCents, status) => {
    const service = {
      accountNumber: "1",
      serviceName: "",
      amount: { amountDue },
      accountBalanceSummaryDetails: { amountPastDue },
    };
    expect(statusOf(standingAfter(service, pendingCents))).toBe(AMOUNT_PAID_STATUS[status]);
  },
);
