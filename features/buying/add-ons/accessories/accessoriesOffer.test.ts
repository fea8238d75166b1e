/*
 * Checks which accessories are picked from the shop's categories and when the whole answer yields
 * an offer at all. The picking is tested on bare lists; the rest starts from one answer that holds
 * together and changes a part of it for each case.
 */
import { expect, it } from "vitest";
import { type AccessoriesResponse, accessoriesOffer, filterAccessories } from "./accessoriesOffer";

const named = (...names: string[]) => names.map((name) => ({ name, skuId: name, price: 10 }));

// In the first case `Cases` gives one, and the best sellers fill the other 4 − 1 = 3 places, so
// `Chargers` is never reached. An empty list of best sellers ends the picking too, which is why
// the second case offers nothing.
it.each([
  {
    from: {
      Cases: named("case", "case2"),
      "Next-bestselling-SKU": named("a", "b", "c", "d"),
      Chargers: named("charger"),
    },
    offered: ["case", "a", "b", "c"],
  },
  { from: { "Next-bestselling-SKU": [], Cases: named("case") }, offered: [] },
  {
    from: { Cases: named("case"), Chargers: named("charger"), Films: named("film") },
    most: 2,
    offered: ["case", "charger"],
  },
])("offers $offered", ({ from, most, offered }) => {
  // Cases without `most` pass undefined, which brings in the default of 4.
  expect(filterAccessories(from, most).map(({ name }) => name)).toEqual(offered);
});

const response: AccessoriesResponse = {
  accessories: { Cases: [{ name: "case", fanDiscountAmount: 5 }] },
  labels: { accessoriesTitle: "Accessories", noThanksBtnText: "None" },
  discounts: [{ discountType: "iruDiscount", discountPercentage: 10 }],
};

it.each([
  { what: "an employer's discount", change: {}, isOffered: true },
  { what: "an employer's price of which nothing is known", change: { discounts: [] }, isOffered: false },
  {
    what: "an employer's price with its terms",
    change: { discounts: [], fanProfileDetails: { company: "Alder" } },
    isOffered: true,
  },
  {
    what: "an employer's discount of nothing",
    change: { accessories: { Cases: [{ name: "case", fanDiscountAmount: "0.00" }] }, discounts: [] },
    isOffered: true,
  },
  { what: "no texts", change: { labels: undefined }, isOffered: false },
  { what: "nothing to sell", change: { accessories: {} }, isOffered: false },
])("with $what there is an offer: $isOffered", ({ change, isOffered }) => {
  // The text "0.00" is truthy, so that case passes only if prices are read as numbers before the
  // employer's terms are checked.
  expect(!!accessoriesOffer({ ...response, ...change } as AccessoriesResponse)).toBe(isOffered);
});

it("does without discounts that cannot be read", () => {
  // The discount lacks its percentage and the whole list is dropped. The employer's profile is
  // needed here: without it the discounted price would have no known terms and there would be no
  // offer.
  const broken = {
    ...response,
    fanProfileDetails: { company: "Alder" },
    discounts: [{ discountType: "iruDiscount" }],
  };
  expect(accessoriesOffer(broken as never)).toMatchObject({
    accessoriesTitle: "Accessories",
    labels: { noThanksBtnText: "None" },
    discounts: [],
  });
});
