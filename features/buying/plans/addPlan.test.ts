/*
 * Checks the two pure helpers of the plan step: the monthly sum and the list of items reported to
 * analytics.
 */
import { expect, it } from "vitest";
import { calculateMonthlyPrice, createAnalyticItemsObject } from "./addPlan";

// Amounts arrive as text and may be absent or unreadable, which counts as 0: 0 + 35 + 10 gives
// $45.00, while 35.1 with "no number" stays $35.10.
it.each([
  { base: 0, plan: "35.00", addOn: 10, total: "$45.00" },
  { base: 20, plan: undefined, addOn: undefined, total: "$20.00" },
  { base: 0, plan: undefined, addOn: 10, total: "$10.00" },
  { base: 35.1, plan: "no number", addOn: 0, total: "$35.10" },
])("a phone of $base with a plan of $plan and an add-on of $addOn comes to $total", (price) => {
  const { calculatedMonthlyFormattedPrice } = calculateMonthlyPrice(
    price.base,
    { monthlyAmount: price.plan },
    price.addOn,
  );
  expect(calculatedMonthlyFormattedPrice).toBe(price.total);
});

// The add-on is reported only with a SKU, an offer id and a price other than 0; lacking one of
// them, the plan stands alone.
it.each([
  { strivo: { addOnSkuId: "S", addOnOfferId: "O", monthlyPrice: 7 }, items: ["Plan", "AddOns"] },
  { strivo: { addOnSkuId: "S", addOnOfferId: "O", monthlyPrice: 0 }, items: ["Plan"] },
  { strivo: { addOnSkuId: "", addOnOfferId: "O", monthlyPrice: 7 }, items: ["Plan"] },
  { strivo: undefined, items: ["Plan"] },
])("reports $items for the add-on $strivo", ({ strivo, items }) => {
  const reported = createAnalyticItemsObject(undefined, strivo).items;
  expect(reported.map(({ itemCategory }) => itemCategory)).toEqual(items);
});
