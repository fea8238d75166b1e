import { expect, it } from "vitest";
import { formatPrice } from "./formatPrice";

it.each([
  { amount: 0, price: "$0.00" },
  { amount: 1234.5, price: "$1234.50" },
  { amount: "19.999", price: "$20.00" },
  { amount: "", price: "" },
  { amount: null, price: "" },
  { amount: "call us", price: "" },
])("$amount is read as '$price'", ({ amount, price }) => {
  expect(formatPrice(amount)).toBe(price);
});
