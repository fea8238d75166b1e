/*
 * Checks how prices are written and which entries of a cart feed the monthly bill, today's price
 * and the autopay savings. Unusable prices must come out as empty texts, and one-time charges must
 * stay out of the monthly figures.
 */
import type { WbbCartAnswer } from "@quarvel/features/wbb/feed";
import { PriceType } from "@quarvel/features/wbb/names";
import { expect, it } from "vitest";
import {
  convertPriceToText,
  getAutopaySavings,
  getPriceToday,
  summaryOfCart,
  transformAutoPayResponsePrices,
} from "./priceTexts";

// Amounts may be numbers or numeric texts. 1234.125 rounds up to $1234.13, without a thousands
// separator, and a deduction without a price gets no lone minus sign.
it.each([
  { price: { value: 49.5 }, written: "$49.50" },
  { price: { value: 0 }, written: "$0.00" },
  { price: { value: 1234.125 }, written: "$1234.13" },
  { price: { value: 10 }, isDeduction: true, written: "−$10.00" },
  { price: { value: "50.00" }, written: "$50.00" },
  { price: { value: "N/A" }, written: "" },
  { price: { value: "" }, written: "" },
  { price: {}, written: "" },
  { price: undefined, isDeduction: true, written: "" },
])("$price.value is written $written", ({ price, isDeduction, written }) => {
  expect(convertPriceToText(price, isDeduction)).toBe(written);
});

it("reads what the cart costs each month, and nothing from what is paid once", () => {
  const amount = (value: number) => ({ dutyFreeAmount: { value } });
  const once = {
    priceType: PriceType.ONE_CHARGE,
    price: amount(99),
    finalPrice: { taxIncludedAmount: { value: 99 } },
  };
  // The figures agree with each other: 70 less 10, plus 4.2 tax, is 64.2. The one-time entry
  // stands first among the alterations, so taking the first without checking its type would show
  // 99 as the discount.
  const monthly = {
    priceType: PriceType.REOCCURRING,
    price: amount(70),
    finalPrice: { taxAmount: { value: 4.2 }, taxIncludedAmount: { value: 64.2 } },
    priceAlteration: [once, { priceType: PriceType.REOCCURRING, price: amount(10) }],
  };
  const cartOf = (orderTotalPrice: object[]) => ({ cart: { orderTotalPrice } }) as WbbCartAnswer;
  expect(summaryOfCart(cartOf([once, monthly]))).toEqual({
    subTotal: "$70.00",
    taxes: "$4.20",
    discounts: "−$10.00",
    finalPrice: "$64.20",
    detailedDiscounts: [],
  });
  // 64.2 by hand less 59.2 with autopay leaves 5.
  expect(getAutopaySavings(cartOf([once, monthly]), { finalPrice: { value: 59.2 } })).toBe("$5.00");
  expect([getPriceToday(cartOf([monthly, once])), getPriceToday(cartOf([monthly]))]).toEqual(["$99.00", ""]);
  // With only a one-time charge in the cart, each monthly text must be empty, so joining them all
  // gives nothing.
  expect(
    Object.values(summaryOfCart(cartOf([once])))
      .flat()
      .join(""),
  ).toBe("");
});

it("shows no discounts where autopay brings none", () => {
  expect(transformAutoPayResponsePrices({ finalPrice: { value: 60 } })).toMatchObject({
    finalPrice: "$60.00",
    discounts: "",
    detailedDiscounts: [],
  });
});
