import { expect, it } from "vitest";
import { formatPrice } from "./formatPrice";

it.each([
  { amount: 0, price: "$0.00" },
  // Free, although a sum of fractions falls a little short of it.
  { amount: 0.3 - 0.1 - 0.2, price: "$0.00" },
  { amount: -5, price: "-$5.00" },
  { amount: 1234.5, price: "$1234.50" },
  { amount: "19.999", price: "$20.00" },
  { amount: "", price: "" },
  { amount: null, price: "" },
  { amount: "call us", price: "" },
])("$amount is read as '$price'", ({ amount, price }) => {
  expect(formatPrice(amount)).toBe(price);
});
