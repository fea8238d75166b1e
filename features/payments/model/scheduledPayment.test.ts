/*
 * Holds `scheduledPaymentOf` to its cutoff from both sides: 5 to 12 March is 7 days and keeps the
 * payment, the 13th makes 8.
 */
import { expect, it } from "vitest";
import { scheduledPaymentOf } from "./scheduledPayment";

it.each([
  { when: "a week after its day", today: "2027-03-12", isExpected: true },
  { when: "on the eighth day", today: "2027-03-13", isExpected: false },
])("an arranged payment is expected $when: $isExpected", ({ today, isExpected }) => {
  const scheduledPayment = {
    amount: { amountDue: "91.12" },
    scheduledPaymentDate: "2027-03-05T00:00:00.000Z",
  };
  // `toBe` compares identity, so a copy would fail.
  expect(scheduledPaymentOf({ scheduledPayment }, today)).toBe(isExpected ? scheduledPayment : undefined);
});
