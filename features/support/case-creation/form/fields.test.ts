/*
 * Checks the field rules with tables of examples: how typed text turns into the value to send and
 * the text to show, which problem a text has, and how long a card number may be. The rows are
 * plain data over a few shared fields. Where a date matters, a fixed day is passed in as today, so
 * the results do not depend on the clock.
 */
import type { FormField } from "@quarvel/features/support/case-names";
import { expect, it } from "vitest";
import { getMaxLength, getShownValue, getUnformattedValue, problemOf } from "./fields";

const field = (id: string, maskType?: FormField["maskType"]): FormField => ({ id, label: id, maskType });
const card = field("creditCardNumber", "credit-card");
const code = field("securityCode");
const amount = field("amount", "money");
const date = field("paymentDate", "datetime");
/**
 * Groups of 4, 6 and 5 digits with two spaces make 17 characters; the four groups of VISA make 19.
 * The last test relies on these lengths.
 */
const AMEX = "3782 822463 10005";
const VISA = "4242 4242 4242 4242";

it.each([
  { field: card, typed: VISA, sent: "4242424242424242", shown: "•••• •••• •••• 4242" },
  { field: code, typed: "739", sent: "739", shown: "" },
  { field: field("bankAccountNumber"), typed: "123456789", sent: "123456789", shown: "•••• 6789" },
  { field: amount, typed: "$1,234,567.89", sent: "1234567.89", shown: "$1,234,567.89" },
  { field: date, typed: "03/10/2027", sent: "2027-03-10", shown: "03/10/2027" },
  {
    field: field("bankName"),
    typed: " First Bank, N.A. ",
    sent: "First Bank, N.A.",
    shown: "First Bank, N.A.",
  },
])("$field.id is sent as $sent and shown as $shown", ({ field, typed, sent, shown }) => {
  expect([getUnformattedValue(field, typed), getShownValue(field, typed)]).toEqual([sent, shown]);
});

// The code 739 is incomplete beside AMEX but passes beside VISA, because the length of a code
// depends on the card number given with it.
it.each([
  { field: card, typed: "4242 4242 4242 4241", problem: "cardNumber" },
  { field: card, typed: AMEX, problem: undefined },
  { field: code, typed: "739", cardNumber: AMEX, problem: "incomplete" },
  { field: code, typed: "739", cardNumber: VISA, problem: undefined },
  { field: amount, typed: "$0.00", problem: "amount" },
  { field: date, typed: "02/31/2027", problem: "date" },
  { field: date, typed: "03/11/2027", problem: "futureDate" },
  { field: date, typed: "03/10/2027", problem: undefined },
  { field: field("routingNumber"), typed: "12345678", problem: "incomplete" },
  { field: field("bankName"), typed: "  ", problem: "required" },
  { field: { ...date, isOptional: true }, typed: "", problem: undefined },
])("$field.id $typed has the problem $problem", ({ field, typed, cardNumber, problem }) => {
  // With this day as today, 03/10/2027 passes and 03/11/2027 is a future date, so the limit
  // includes today itself.
  expect(problemOf(field, typed, cardNumber, "2027-03-10")).toBe(problem);
});

it("a card's number just fits its field", () => {
  expect([AMEX, VISA].map((number) => getMaxLength(card, number))).toEqual([AMEX.length, VISA.length]);
});
