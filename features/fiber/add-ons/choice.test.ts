/*
 * Checks what chosen extras add to the monthly price, above all when one comes with another.
 */
import { expect, it } from "vitest";
import { priceOfAddons } from "./choice";

const lumaroPro = { id: "lumaro-pro", monthlyPrice: 10 };
const extender = { id: "extender", monthlyPrice: 5, includedWith: "lumaro-pro" };

// With both chosen the price is 10, not 15. A key left with `undefined` counts as not chosen, so
// the extender costs its 5 again.
it.each([
  { when: "nothing is chosen", addons: {}, price: 0 },
  { when: "an extra is chosen for itself", addons: { extender }, price: 5 },
  { when: "another extra brings it", addons: { extender, "lumaro-pro": lumaroPro }, price: 10 },
  { when: "that one was taken back", addons: { extender, "lumaro-pro": undefined }, price: 5 },
])("extras cost $price when $when", ({ addons, price }) => {
  expect(priceOfAddons(addons)).toBe(price);
});
