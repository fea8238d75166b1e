/*
 * Pins down the prices that a phone is reported with and the exact product text made from an
 * order. Both tests start from the real item builder, so a change in either module shows up here.
 */
import { expect, it } from "vitest";
import { getItemsArrayChooseNewDevice } from "./analyticsItems";
import { getProductValue } from "./productString";

/**
 * Net and promotional price differ, so that a mix-up of the two would fail.
 */
const price = { type: "monthly", netPrice: 35.1, promoPrice: 30, promoReference: "P1" };
const accessories = [
  { skuId: "A1", name: "Case", price: 29.99, listPrice: 39.99, accessorySubCategory: "Cases" },
];

it.each([
  { way: "monthly", change: {}, prices: { itemRackRatePrice: "35.1", itemRecurringPrice: "30" } },
  {
    way: "monthly with a trade-in",
    change: { tradeInPrice: 25.1 },
    prices: { itemRackRatePrice: "35.1", itemRecurringPrice: "25.10" },
  },
  {
    way: "at once",
    change: { price: { type: "onetime", netPrice: 1263.6 } },
    prices: { itemOneTimePrice: "1263.6" },
  },
])("names the phone's prices when it is paid $way", ({ change, prices }) => {
  // The phone is the first item. `toEqual` treats an undefined field like an absent one, so each
  // row lists only the prices it expects.
  const [device] = getItemsArrayChooseNewDevice({ sku: "D1", price, ...change });
  const { itemRackRatePrice, itemRecurringPrice, itemOneTimePrice } = device!;
  expect({ itemRackRatePrice, itemRecurringPrice, itemOneTimePrice }).toEqual(prices);
});

it("writes an order as reporting reads it", () => {
  const items = getItemsArrayChooseNewDevice({ sku: "D1", price, accessories });
  const device = ";D1;1;;scAdd|event52=1;eVar204=;eVar22=P1,";
  // The saving of 39.99 less 29.99, with the floating-point remainder kept as it is.
  const accessory = ";A1;1;10.000000000000004;scAdd|event52=1,";
  expect(getProductValue({ items })).toBe(device + accessory);
  expect(getProductValue({ items: [] })).toBe("");

  const trevantItems = [
    { itemQty: "1" as const, itemSku: "D1", itemTrevantOfferId: "T1", promotionCode: "P2" },
  ];
  // The order already ends in a comma and the programme's part begins with another, hence the two
  // in a row.
  expect(getProductValue({ items, trevantItems })).toBe(
    `${device}${accessory},;D1;1;;scAdd|event52=1;eVar204=T1~~~~~~~|eVar22=P2,`,
  );
});
