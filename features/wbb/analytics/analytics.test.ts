/*
 * Checks which items an add-to-cart report names, how it writes their prices, and which status
 * code a failure gets. The same feed serves the item and the price cases, while the cart stands
 * for the answer that comes back after adding. Items are compared by id and in order, so a changed
 * order of the builders fails here too.
 */
import type { WbbCartAnswer, WbbFeed } from "@quarvel/features/wbb/feed";
import { expect, it } from "vitest";
import { createStatusCode, getItemsForAnalyticsAddToCartSubmitV3 } from ".";

const monthly = (value: number) => [
  {
    priceType: "RC" as const,
    recurringChargePeriod: "month",
    finalPrice: { taxIncludedAmount: { value } },
  },
];
/**
 * Priced by its own total, unlike the plan, whose price sits in its first option.
 */
const booster = { id: "booster", productOfferingTotalPrice: monthly(10) };
const feed: WbbFeed = {
  productsAndOffers: {
    id: "bundle",
    bundledProductOffering: [
      {
        id: "plan",
        productOfferingType: "WBB_Plan",
        bundledProductOfferingOption: [{ productOfferingTotalPrice: monthly(50) }],
      },
      {
        id: "coverage",
        productOfferingType: "Coverage",
        bundledProductOfferingGroupOption: [{ bundledProductOffering: [booster] }],
      },
    ],
    bundledProductOfferingGroupOption: [{ bundledProductOffering: [{ id: "gateway" }] }],
  },
};
/**
 * The bundle holds the plan, and the plan holds "deeper". Only one level of parts is unfolded, so
 * "deeper" must not turn up, and the bundle itself is filtered out by its type.
 */
const cart: WbbCartAnswer = {
  cart: {
    productOrderItem: [
      {
        productOffering: { id: "bundle", productOfferingType: "WBB_Offer" },
        productOrderItem: [
          { productOffering: { id: "plan" }, productOrderItem: [{ productOffering: { id: "deeper" } }] },
        ],
      },
    ],
  },
};

it.each([
  { what: "the offer", record: feed, isWithBooster: false, ids: ["plan", "gateway"] },
  {
    what: "the offer with its booster",
    record: feed,
    isWithBooster: true,
    ids: ["plan", "gateway", "coverage", "booster"],
  },
  { what: "what the cart took, without the bundle", record: cart, isWithBooster: true, ids: ["plan"] },
])("reports $what", ({ record, isWithBooster, ids }) => {
  expect(getItemsForAnalyticsAddToCartSubmitV3(record, isWithBooster).map(({ id }) => id)).toEqual(ids);
});

it("prices what it reports as dollars with cents", () => {
  // The gateway has no price entries at all, which is why it is reported as "0.00" and not left
  // out.
  const [plan, gateway] = getItemsForAnalyticsAddToCartSubmitV3(feed, false);
  expect([plan?.price, gateway?.price]).toEqual(["50.00", "0.00"]);
});

// A parsing failure counts by the status the server really sent, 200 here. A fetch failure has no
// numeric status and falls back to 400.
it.each([
  { error: undefined, code: "0" },
  { error: { status: 404, data: {} }, code: "404" },
  { error: { status: "PARSING_ERROR", originalStatus: 200, data: "", error: "" }, code: "200" },
  { error: { status: "FETCH_ERROR", error: "" }, code: "400" },
])("tells a failure's status as $code", ({ error, code }) => {
  expect(createStatusCode(error)).toBe(code);
});
