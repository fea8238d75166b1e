/*
 * Turns a cart's answer or an autopay answer into the texts of the monthly bill. Both ways give a
 * WbbBillingSummary, so the bill is drawn alike for either. Cart figures are found through
 * totalOf, which picks the total of one price type, and all amounts end in
 * convertPriceNumberToText. Only handleBillingPrices touches the store.
 */
import type { AppDispatch } from "@quarvel/core/store";
import {
  dollarsOf,
  getWbbPriceText,
  type PriceValue,
  setWbbBillingSummary,
  type WbbBillingSummary,
  type WbbCartAnswer,
} from "@quarvel/features/wbb/feed";
import { PriceType } from "@quarvel/features/wbb/names";

/** What is billed each month once autopay is chosen. */
export interface AutopayAnswer {
  subTotal?: PriceValue;
  taxes?: PriceValue;
  discounts?: PriceValue;
  finalPrice?: PriceValue;
  detailedDiscounts?: { name: string; price?: PriceValue }[];
}

/** No hyphen: it would break from its amount, and be read as one. */
const MINUS = "−";

/**
 * The minus goes before the currency sign, so 10 becomes "−$10.00". The amount itself is expected
 * to be positive.
 */
export const convertPriceNumberToText = (dollars: number, isDeduction = false) =>
  `${isDeduction ? MINUS : ""}${getWbbPriceText(dollars)}`;

/**
 * A price that cannot be read gives an empty text, while a real 0 is written as "$0.00". Checking
 * for undefined, not for a falsy value, keeps the two apart.
 */
export function convertPriceToText(price: PriceValue | undefined, isDeduction?: boolean): string {
  const dollars = dollarsOf(price);
  return dollars === undefined ? "" : convertPriceNumberToText(dollars, isDeduction);
}

const firstOf = <Entry extends { priceType?: string }>(type: PriceType, entries: Entry[] | undefined) =>
  entries?.find(({ priceType }) => priceType === type);

/**
 * Monthly unless asked otherwise: a cart can hold a one-time total beside the monthly one, in
 * either order, so the type decides and not the position.
 */
const totalOf = (answer: WbbCartAnswer | undefined, type: PriceType = PriceType.REOCCURRING) =>
  firstOf(type, answer?.cart?.orderTotalPrice);

export const getSubtotalPrice = (answer?: WbbCartAnswer) =>
  convertPriceToText(totalOf(answer)?.price?.dutyFreeAmount);

export const getTaxAmount = (answer?: WbbCartAnswer) =>
  convertPriceToText(totalOf(answer)?.finalPrice?.taxAmount);

export const getFinalPrice = (answer?: WbbCartAnswer) =>
  convertPriceToText(totalOf(answer)?.finalPrice?.taxIncludedAmount);

/**
 * Alterations have a price type of their own, so the search is repeated inside the monthly total
 * to pass over one-time ones.
 */
export const getDiscounts = (answer?: WbbCartAnswer) =>
  convertPriceToText(
    firstOf(PriceType.REOCCURRING, totalOf(answer)?.priceAlteration)?.price?.dutyFreeAmount,
    true,
  );

/** What is paid once. Empty where nothing is. */
export const getPriceToday = (answer?: WbbCartAnswer) => {
  const price = totalOf(answer, PriceType.ONE_CHARGE)?.finalPrice?.taxIncludedAmount;
  // Here 0 counts as nothing to pay and gives an empty text, unlike in convertPriceToText alone.
  return dollarsOf(price) ? convertPriceToText(price) : "";
};

/** What AutoPay takes off each month. Other discounts stay without it. */
export function getAutopaySavings(answer: WbbCartAnswer, { finalPrice }: AutopayAnswer): string {
  const full = dollarsOf(totalOf(answer)?.finalPrice?.taxIncludedAmount) ?? 0;
  // An autopay answer without a final price falls back to the full price, so the saving is 0 and
  // no text is shown. With 64.2 and 59.2 the result is "$5.00"; a dearer autopay price gives an
  // empty text too.
  const saved = full - (dollarsOf(finalPrice) ?? full);
  return saved > 0 ? convertPriceNumberToText(saved) : "";
}

/** What the cart says of itself, for those who pay by hand. */
export const summaryOfCart = (answer: WbbCartAnswer | undefined): WbbBillingSummary => ({
  subTotal: getSubtotalPrice(answer),
  taxes: getTaxAmount(answer),
  discounts: getDiscounts(answer),
  finalPrice: getFinalPrice(answer),
  detailedDiscounts: [],
});

/**
 * Takes the amounts as the answer states them, without checking that they add up. Discounts,
 * summed and single, get the minus sign here.
 */
export const transformAutoPayResponsePrices = (answer: AutopayAnswer = {}): WbbBillingSummary => ({
  subTotal: convertPriceToText(answer.subTotal),
  taxes: convertPriceToText(answer.taxes),
  discounts: convertPriceToText(answer.discounts, true),
  finalPrice: convertPriceToText(answer.finalPrice),
  detailedDiscounts: (answer.detailedDiscounts ?? []).map(({ name, price }) => ({
    name,
    price: convertPriceToText(price, true),
  })),
});

/**
 * Stores the summary and also returns it, so the caller can use the same texts without reading
 * them back from the store.
 */
export function handleBillingPrices(dispatch: AppDispatch, answer: AutopayAnswer): WbbBillingSummary {
  const summary = transformAutoPayResponsePrices(answer);
  dispatch(setWbbBillingSummary(summary));
  return summary;
}
