/*
 * Checks the sums behind the page without rendering it: variants grouped by color and capacity,
 * brands split into tabs, prices sorted by way to pay, promotions, the reported price and the
 * totals. The cases share one device and one set of choices, and vary them in copies, so no case
 * changes what the next one sees.
 */
import { analyticsHandler } from "@quarvel/core/analytics";
import { totalsOf } from "@quarvel/features/upgrade/order/hand-off";
import type { DeviceRecord, DeviceUpgradePayload } from "@quarvel/features/upgrade/state";
import { afterEach, expect, it, vi } from "vitest";
import type { Choices } from "./choices";
import { brandsWithTab, capacitiesOf, colorsOf } from "./phones";
import { getMapPriceObjByTypes, pricesFor } from "./prices";
import { reportOrder } from "./reportOrder";

// The report test mocks a method of the shared analytics handler, which has to work again for
// whatever runs after it.
afterEach(() => vi.restoreAllMocks());

/**
 * Only the charge tells this entry from the next one, as both are of type monthly: 41 is 35 plus
 * the charge of 6.
 */
const monthly = { type: "monthly", monthlyTrevantCharge: 0, netPrice: 35, termLength: 36 };
const trevant = { type: "monthly", monthlyTrevantCharge: 6, netPrice: 41, termLength: 36 };
const onetime = { type: "onetime", netPrice: 1260 };
const variant = (
  color: string,
  capacity: string,
  inStock = true,
  price: object[] = [monthly, trevant, onetime],
) => ({
  color: { name: color, code: `#${color}` },
  capacity,
  inStock,
  price,
});
/**
 * Each color lacks a capacity that the other has, and C1 alone is sold out. The fallbacks of the
 * grouping need both.
 */
const device: DeviceRecord = {
  productKey: "lumo-12",
  manufacturer: "Lumo",
  model: "Lumo 12",
  variants: {
    H1: variant("Harbor", "128gb"),
    H2: variant("Harbor", "256gb"),
    C1: variant("Coral", "128gb", false),
    C2: variant("Coral", "512gb"),
  },
};

it("keeps the capacity with another color where it can, and what is sold out stays in its place", () => {
  // C1 wins although it is sold out, because a match with the wanted capacity is tried before
  // stock.
  expect(colorsOf(device, "128gb")).toMatchObject([
    { colorLabel: "Harbor", skuId: "H1", inStock: true },
    { colorLabel: "Coral", skuId: "C1", inStock: false },
  ]);
  // Coral has no 256gb, so the first variant in stock is taken: C1 is out, which leaves C2.
  expect(colorsOf(device, "256gb")[1]).toMatchObject({ skuId: "C2", inStock: true });
  expect(capacitiesOf(device, device.variants?.C2)).toMatchObject([
    { capacity: "128GB", skuId: "C1", inStock: false },
    { capacity: "256GB", skuId: "H2" },
    { capacity: "512GB", skuId: "C2" },
  ]);
});

// With four brands a shared tab would hold just one, so each keeps its own. From five on, three
// do.
it.each([
  { brands: "ABCD", tabs: "ABCD" },
  { brands: "ABCDE", tabs: "ABC" },
])("of the brands $brands, $tabs have a tab of their own", ({ brands, tabs }) => {
  // Each brand comes twice, so duplicates must be dropped and the order of first appearance kept.
  const devices = [...brands, ...brands].map((deviceBrand) => ({ deviceBrand }) as never);
  expect(brandsWithTab(devices).join("")).toBe(tabs);
});

it("tells the ways to pay by their charge", () => {
  // A missing charge is not a charge of zero, so this entry counts as trevant. The text "0.00"
  // further down does count as zero.
  const unnamed = { type: "monthly", netPrice: 40 };
  expect(getMapPriceObjByTypes([monthly, trevant, onetime])).toEqual({ monthly, trevant, onetime });
  expect(getMapPriceObjByTypes([unnamed])).toEqual({ trevant: unnamed });
  const asText = { ...monthly, monthlyTrevantCharge: "0.00" } as never;
  expect(getMapPriceObjByTypes([asText, trevant])).toEqual({ monthly: asText, trevant });
});

// Only the first row meets eligibility, priority and amount together. An empty amount is no price
// of 0: the entry's own promotion of 30 stays.
it.each([
  { eligible: "TRADE_IN_ELIGIBLE", priority: "1", amount: 20, price: 20 },
  { eligible: "TRADE_IN_ELIGIBLE", priority: "1", amount: "", price: 30 },
  { eligible: "TRADE_IN_ELIGIBLE", priority: "2", amount: 20, price: 30 },
  { eligible: "FULLY_ELIGIBLE", priority: "1", amount: 20, price: 30 },
])("$eligible with a promotion of '$amount' and priority $priority pays $price", ({ price, ...given }) => {
  const promotion = {
    tradeInEligibilityReason: "nextTradeIn",
    marketingPriority: given.priority,
    monthlyPromoPrice: given.amount as number,
  };
  const promoted = { ...monthly, promoPrice: 30, promoPricing: [promotion] };
  const phone = { ...device, variants: { H1: variant("Harbor", "128gb", true, [promoted]) } };
  expect(pricesFor(phone, given.eligible).H1?.monthly?.base?.price).toBe(price);
});

it("takes an empty promotion for none", () => {
  // The empty text must not turn into 0, or the phone would look free instead of costing its net
  // price of 35.
  const unpromoted = { ...monthly, promoPrice: "" } as never;
  const phone = { ...device, variants: { H1: variant("Harbor", "128gb", true, [unpromoted]) } };
  expect(pricesFor(phone, "FULLY_ELIGIBLE").H1?.monthly?.base?.price).toBe(monthly.netPrice);
});

it("reports an early upgrade at its promotion's price, and with a trade-in at what the credit leaves of it", () => {
  const report = vi.spyOn(analyticsHandler, "trackSubmitEvent").mockImplementation(() => {});
  const promotion = {
    tradeInEligibilityReason: "nextTradeIn",
    marketingPriority: "1",
    monthlyPromoPrice: 20,
  };
  const phone = {
    ...device,
    variants: { H1: variant("Harbor", "128gb", true, [{ ...monthly, promoPricing: [promotion] }]) },
  };
  const payload = { content: { wireless: { devices: {} } } } as DeviceUpgradePayload;
  const line = { ban: "1", subscriberNumber: "2", eligible: "TRADE_IN_ELIGIBLE" };
  for (const selectedTradeIn of [undefined, tradeIn(360)])
    reportOrder({ line, payload }, phone, { ...choices, selectedTradeIn });
  // The promotion makes it 20 a month. A discount of 360 over 36 months takes 10 off that.
  expect(
    report.mock.calls.map(([, data]) => JSON.parse(String(data?.itemsArray))[0].itemRecurringPrice),
  ).toEqual(["20", "10"]);
});

/**
 * These come to 35 + 14 = 49 a month and 29 + 24 = 53 today, from which the totals below start.
 */
const choices = {
  productKey: "lumo-12",
  selectedSku: "H1",
  selectedInstallment: "monthly",
  selectedTrevant: "base",
  selectedInsurance: { skuId: "s", offerId: "o", price: 14 },
  selectedAccessory: { selectedAccessories: [{ price: 29 }, { price: 24 }], isValid: true },
} as Choices;
/**
 * Has to stand above the next table, which calls it while the module loads. The report test
 * further up may use it because its body runs later.
 */
const tradeIn = (totalDiscount: number) =>
  ({ tradeInPrice: 360, totalDiscount }) as Choices["selectedTradeIn"];

// A discount of 360 is 10 a month, so 49 falls to 39 and the former price stays. Paid at once,
// 1260 joins the 53 of today, and of the month only the 14 for protection is left, or 4 after the
// credit.
it.each([
  { change: {}, totals: { monthlyPrice: 49, formerMonthlyPrice: 49, todayPrice: 53 } },
  {
    change: { selectedTrevant: "trevant" },
    totals: { monthlyPrice: 55, formerMonthlyPrice: 55, todayPrice: 53 },
  },
  {
    change: { selectedTradeIn: tradeIn(360) },
    totals: { monthlyPrice: 39, formerMonthlyPrice: 49, todayPrice: 53 },
  },
  // A reward card leaves the bill as it is.
  {
    change: { selectedTradeIn: tradeIn(0) },
    totals: { monthlyPrice: 49, formerMonthlyPrice: 49, todayPrice: 53 },
  },
  {
    change: { selectedInstallment: "onetime" },
    totals: { monthlyPrice: 14, formerMonthlyPrice: 14, todayPrice: 1313 },
  },
  // The credits come on the bill all the same.
  {
    change: { selectedInstallment: "onetime", selectedTradeIn: tradeIn(360) },
    totals: { monthlyPrice: 4, formerMonthlyPrice: 14, todayPrice: 1313 },
  },
])("with $change all choices come to $totals", ({ change, totals }) => {
  expect(totalsOf({ ...choices, ...change }, { variants: pricesFor(device, "FULLY_ELIGIBLE") })).toEqual(
    totals,
  );
});
