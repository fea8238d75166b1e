import { expect, it } from "vitest";
import { applyMask, maskValue } from "./applyMask";

const phone = { mask: "999.999.9999" };
const dollars = { precision: 2, separator: ".", delimiter: ",", unit: "$", suffixUnit: "" };

it.each([
  { what: "a number under way", kind: "custom", text: "5551", options: phone, masked: "555.1" },
  { what: "a deleted dot's neighbour", kind: "custom", text: "555.", options: phone, masked: "555" },
  {
    what: "a pasted number",
    kind: "custom",
    text: "(555) 123-45678",
    options: phone,
    masked: "555.123.4567",
  },
  {
    what: "a pasted number with its country's code",
    kind: "custom",
    text: "+1 (555) 123-4567",
    options: phone,
    masked: "555.123.4567",
  },
  {
    what: "a pasted number with its country's code and no plus",
    kind: "custom",
    text: "1-555-123-4567",
    options: phone,
    masked: "555.123.4567",
  },
  {
    what: "a card's last month with its whole year",
    kind: "custom",
    text: "12/2039",
    options: { mask: "99/99" },
    masked: "12/39",
  },
  {
    what: "a card's last month whose year is being typed in full",
    kind: "custom",
    text: "01/202",
    options: { mask: "99/99" },
    masked: "01/202",
  },
  {
    what: "an account number that grows too long",
    kind: "custom",
    text: "12345678901",
    options: { mask: "9999999999" },
    masked: "1234567890",
  },
  { what: "the first digit of an amount", kind: "money", text: "5", options: dollars, masked: "$0.05" },
  {
    what: "the next digit of an amount",
    kind: "money",
    text: "$1,234.567",
    options: dollars,
    masked: "$12,345.67",
  },
  { what: "an amount that shrinks", kind: "money", text: "$0.0", options: dollars, masked: "$0.00" },
  { what: "an emptied amount", kind: "money", text: "$", options: dollars, masked: "" },
  {
    what: "a unit that means something to replace()",
    kind: "money",
    text: "1234567",
    options: { delimiter: "$&" },
    masked: "$12$&345.67",
  },
  {
    what: "an American Express card",
    kind: "credit-card",
    text: "371449635398431",
    options: { issuer: "amex" },
    masked: "3714 496353 98431",
  },
  {
    what: "another card",
    kind: "credit-card",
    text: "4111111111111111",
    options: {},
    masked: "4111 1111 1111 1111",
  },
  {
    what: "a date",
    kind: "datetime",
    text: "03102027",
    options: { format: "MM/DD/YYYY" },
    masked: "03/10/2027",
  },
])("masks $what", ({ kind, text, options, masked }) => {
  expect(applyMask(kind, text, options)).toBe(masked);
});

it.each([
  { value: "84.5", masked: "$84.50" },
  { value: "84", masked: "$84.00" },
  { value: "$84.50", masked: "$84.50" },
])("shows the amount $value as $masked", ({ value, masked }) => {
  expect(maskValue("money", value, dollars)).toBe(masked);
});
