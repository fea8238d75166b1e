/*
 * Pins the edges of the accepted codes: 300101 to 300112, 300120 and 400102 blame the method,
 * while close neighbours and a missing message do not.
 */
import { expect, it } from "vitest";
import { isPaymentMethodError } from "./isPaymentMethodError";

it.each([
  ["MSPMT_E300101", true],
  ["MSPMT_E300112", true],
  ["MSPMT_E300120", true],
  ["MSPMT_E400102", true],
  ["MSPMT_E300100", false],
  ["MSPMT_E300113", false],
  ["MSPMT_E400103", false],
  [undefined, false],
])("the method is at fault for %s: %s", (message, isAtFault) => {
  expect(isPaymentMethodError({ message })).toBe(isAtFault);
});
