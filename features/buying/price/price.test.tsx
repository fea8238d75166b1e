/*
 * Checks the price rules through the folder's index: credits and rounding, ways to pay, sale
 * status, the number step and the labels of a free phone. Most price cases share one small table
 * of variants, while feature flags are replaced by a spy that each flag-dependent test sets for
 * itself.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { DeviceSaleStatus, PortInOfferDiscountType, SelectedTrevant } from "@quarvel/features/buying/names";
import { afterEach, expect, it, vi } from "vitest";
import {
  contractOf,
  getAllLabels,
  getMonthlyPrice,
  getMonthlyPriceText,
  getMonthlyPriceWithAddOns,
  getPhonePrices,
  getVariantPriceDetails,
  isContinueButtonEnabled,
  isDeviceAvailableBySaleStatus,
  isFree,
  paymentFor,
} from ".";

// Without this, the flags that one test turns on would still hold in the next.
afterEach(() => vi.restoreAllMocks());

/**
 * Flags that aren't named are off, so a call without arguments turns off all of them. A second
 * call within a test replaces the first one's list.
 */
const withFlags = (...on: string[]) =>
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((flag) => on.includes(flag));

/**
 * The length is a text, and only the base price has one: 24 months divide the credits below, also
 * those on the Trevant price.
 */
const variants = {
  blue: {
    monthly: { base: { price: 25, contractLength: "24" }, trevant: { price: 20 } },
    onetime: { price: 600 },
  },
};

// A tenth is taken from the $600 paid at once: 60 / 24 = 2.50 a month. In the row with two
// credits, 104.10 / 24 = 4.3375 counts as 4.34 each time, so 25 - 8.68 = 16.32. The $900 trade-in
// would give 37.50 a month, more than the price, and stops at 0.
it.each([
  {
    credits: "a tenth for the kept number",
    offer: { type: PortInOfferDiscountType.PERCENTAGE, value: 10 },
    price: 22.5,
  },
  {
    credits: "$120 for the kept number",
    offer: { type: PortInOfferDiscountType.FLAT_OFF, value: 120 },
    price: 20,
  },
  { credits: "a trade-in", tradeIn: { tradeInPrice: 240 }, price: 15 },
  { credits: "the programme's price", trevant: SelectedTrevant.TREVANT, price: 20 },
  {
    credits: "two that the bill rounds each",
    tradeIn: { tradeInPrice: 104.1 },
    offer: { type: PortInOfferDiscountType.FLAT_OFF, value: 104.1 },
    price: 16.32,
  },
  { credits: "more than the phone costs", tradeIn: { tradeInPrice: 900 }, price: 0 },
])("a phone of $25 a month costs $price with $credits", ({ tradeIn, trevant, offer, price }) => {
  expect(getMonthlyPrice(variants, "blue", tradeIn, trevant, offer)).toBe(price);
});

const paidAtOnce = { monthlyPrice: 0, formerMonthlyPrice: 0, todayPrice: 830 };

it.each([
  { what: "paid at once", installment: "onetime", prices: paidAtOnce },
  {
    what: "paid by the month",
    installment: "monthly",
    prices: { monthlyPrice: 23.06, formerMonthlyPrice: 23.06, todayPrice: 0 },
  },
  {
    what: "with a trade-in for a phone without a monthly price",
    installment: "onetime",
    monthly: "",
    tradeIn: { totalDiscount: 300 },
    prices: paidAtOnce,
  },
])("adds up prices that come as texts, $what", ({ installment, monthly = "23.06", tradeIn, prices }) => {
  // No contract length is given here, so even the trade-in of $300 has no months to be spread over
  // and `monthlyPrice` stays 0.
  const asTexts = { blue: { monthly: { base: { price: monthly } }, onetime: { price: "830" } } };
  expect(getPhonePrices(asTexts as never, { skuId: "blue", installment, tradeIn })).toEqual(prices);
});

it("sells no phone by the month whose monthly price is an empty text", () => {
  const unpriced = { blue: { monthly: { base: { price: "" } }, onetime: { price: 830 } } } as never;
  const wanted = { installment: "monthly", trevant: SelectedTrevant.BASEPRICE };
  // The result also carries a `standIn` with the wanted way to pay, which `toMatchObject` lets
  // pass.
  expect(paymentFor(unpriced, "blue", wanted)).toMatchObject({ installment: "onetime" });
});

it("has Trevant paid over the months of the base price, which alone names them", () => {
  const price = getVariantPriceDetails(variants, "blue", "monthly", SelectedTrevant.TREVANT);
  expect(contractOf(price)).toMatchObject({ contractLength: 24 });
});

it("sells an early order only to whoever came by its link, and none before a forced start", () => {
  const early = DeviceSaleStatus.DEEP_LINK_PRE_ORDER_AVAILABLE;
  // A function, because the flag has to be read anew after each `withFlags`.
  const answers = () => [
    isDeviceAvailableBySaleStatus(false, undefined),
    isDeviceAvailableBySaleStatus(true, early),
    isDeviceAvailableBySaleStatus(false, early),
  ];
  withFlags();
  expect(answers()).toEqual([true, true, false]);
  withFlags("SVC_GET_READY_FORCE_COMING_SOON");
  expect(answers()).toEqual([true, false, false]);
});

it("goes on once the number is settled", () => {
  // With the first flag off, any customer who isn't blocked could go on; the second is what makes
  // the exemption count.
  withFlags("SVC_NUMBER_PORT_IN", "SVC_NUMBER_PORT_IN_IS_WIRELESS_CHECK");
  expect(isContinueButtonEnabled(false, undefined, false)).toBe(false);
  expect(isContinueButtonEnabled(true, undefined, false)).toBe(true);
  expect(isContinueButtonEnabled(false, "NEW_NUMBER", false)).toBe(true);
  expect(isContinueButtonEnabled(false, "NEW_NUMBER", true)).toBe(false);
});

it("counts protection for a free phone", () => {
  // One cent is within the free range, but paid protection ends the free treatment, so the cent is
  // added to the 17.
  expect(getMonthlyPriceWithAddOns(0.01, { price: 17 })).toBe(17.01);
  expect(getMonthlyPriceText(0.01, { price: 17 }, undefined, { free: "FREE" })).toBe("$17.01");
  expect(getMonthlyPriceText(0.01, undefined, undefined, { free: "FREE" })).toBe("FREE");
});

it("calls a phone of some cents free, also beside what is paid today", () => {
  // Free means 1 to 9 cents: a price of 0 or none at all doesn't count.
  expect([0, 0.09, 0.1, undefined].map(isFree)).toEqual([false, true, false, false]);
  const labels = { free: "FREE", monthly: "Monthly", onetime: "Today", plusTaxes: "plus taxes" };
  withFlags();
  expect(getAllLabels(true, "$0.00", "$30.00", labels)).toMatchObject({
    firstHeader: "FREE",
    secondText: "$30.00",
  });
  withFlags("SVC_ENABLE_ADD_ONS_FREE_WITH_PRICE");
  expect(getAllLabels(true, "$0.00", "$30.00", labels)).toMatchObject({
    firstHeader: "Monthly",
    secondHeader: "Today",
  });
  // "$0.00" counts as nothing to pay today, so the phone is still called free with the flag on.
  expect(getAllLabels(true, "$0.00", "$0.00", labels)).toMatchObject({
    firstHeader: "FREE",
    secondText: undefined,
  });
});
