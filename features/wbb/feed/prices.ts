/*
 * Reads dollar amounts from price entries, adds them up into monthly and one-time sums, and finds
 * the coverage and the booster inside an offer. An amount passes from `amountOf` through
 * `dollarsOf` into the sums of `getWbbPayment`, and `useWbbPrice` does this for the offer in the
 * shared feed. That hook throws when there is no feed or the feed lacks analytics.
 */
import { toDollars } from "@quarvel/core/utils/pure";
import { CartItemType, PriceKind, PriceType, ReoccurringChargePeriod } from "@quarvel/features/wbb/names";
import { useCachedWbbFeed } from "./useWbbFeed";
import type { PriceValue, ProductOffering, WbbOffer, WbbPriceEntry } from "./wbbFeed";

interface WbbPayment {
  monthlyPrice?: number;
  oneTimePrice?: number;
}

/** The bill's own price texts: no grouped thousands, whatever the phone's language. */
export const getWbbPriceText = (dollars: number) => `$${dollars.toFixed(2)}`;

/** Numbers stay exact: they are rounded only when they are written. An empty text or "N/A" is no price. */
export function dollarsOf(price: PriceValue | undefined): number | undefined {
  const value = price?.value;
  return typeof value === "number" ? value : toDollars(value);
}

function amountOf(entry: WbbPriceEntry, kind: PriceKind): number {
  const amount = kind === PriceKind.FINAL ? entry.finalPrice : entry.price;
  // Just the exact text "Excluded" picks the amount without tax; a missing or different text picks
  // the one with tax.
  const taxed = entry.taxIncluded === "Excluded" ? amount?.dutyFreeAmount : amount?.taxIncludedAmount;
  // A price that is missing or can't be read counts as 0 here, and `getWbbPayment` skips zeros.
  return dollarsOf(taxed) || 0;
}

/** What the entries come to. A sum that nothing adds to stays empty. */
export function getWbbPayment(kind: PriceKind, entries: WbbPriceEntry[] = []): WbbPayment {
  const payment: WbbPayment = {};
  for (const entry of entries) {
    const value = amountOf(entry, kind);
    if (!value) continue;
    // Charges that recur at another period than a month go into neither sum. Monthly entries of 50
    // and 10 with a single charge of 35 give a `monthlyPrice` of 60 and a `oneTimePrice` of 35.
    const isMonthly =
      entry.priceType === PriceType.REOCCURRING &&
      entry.recurringChargePeriod === ReoccurringChargePeriod.MONTH;
    if (isMonthly) payment.monthlyPrice = (payment.monthlyPrice ?? 0) + value;
    if (entry.priceType === PriceType.ONE_CHARGE) payment.oneTimePrice = (payment.oneTimePrice ?? 0) + value;
  }
  return payment;
}

/**
 * A missing price is written as "$0.00", so a caller that must tell it from a free item has to
 * look at `price` itself.
 */
export const getWbbItemPayment = ({
  taxIncluded,
  price,
}: {
  taxIncluded: boolean;
  price: NonNullable<WbbPriceEntry["price"]>;
}) => getWbbPriceText(dollarsOf(taxIncluded ? price.taxIncludedAmount : price.dutyFreeAmount) ?? 0);

/** What is always part of the offer: the coverage comes only with a booster. */
export const offeringsOf = ({ bundledProductOffering = [] }: Pick<WbbOffer, "bundledProductOffering">) =>
  bundledProductOffering.filter(({ productOfferingType }) => productOfferingType !== CartItemType.COVERAGE);

export const coverageOf = (offer: WbbOffer | undefined): ProductOffering | undefined =>
  offer?.bundledProductOffering?.find(
    ({ productOfferingType }) => productOfferingType === CartItemType.COVERAGE,
  );

export const boosterOf = (offer: WbbOffer | undefined): ProductOffering | undefined =>
  coverageOf(offer)?.bundledProductOfferingGroupOption?.[0]?.bundledProductOffering?.[0];

/**
 * Goes by position, while `coverageOf` goes by type: it relies on the coverage being the second
 * offering.
 */
export const getCoverageProductOfferingTotalPrice = (
  offer: WbbOffer | undefined,
): WbbPriceEntry[] | undefined => offer?.bundledProductOffering?.[1]?.productOfferingTotalPrice;

const pricesOf = (offering: ProductOffering | undefined): WbbPriceEntry[] =>
  offering?.bundledProductOfferingOption?.[0]?.productOfferingPrice ?? [];

/**
 * Takes the first entry of the first offering without adding anything up. Unlike `amountOf`, it
 * leaves a missing price undefined.
 */
export function getGatewayPrice(offerings: ProductOffering[] | undefined): number | undefined {
  const [entry] = pricesOf(offerings?.[0]);
  const amount = entry?.finalPrice;
  return dollarsOf(entry?.taxIncluded === "Excluded" ? amount?.dutyFreeAmount : amount?.taxIncludedAmount);
}

/** The monthly price of an offer alone, and with its booster. */
function monthlyPricesOf(offer: WbbOffer | undefined, kind: PriceKind) {
  const included = [
    ...(offer ? offeringsOf(offer) : []),
    ...(offer?.bundledProductOfferingGroupOption ?? []).map((option) => option.bundledProductOffering?.[0]),
  ];
  // With 60 for the offerings, 10 for the group options and 20 for the coverage, the offer alone
  // comes to 70 and the total to 90.
  const { monthlyPrice: offeringMonthlyPrice = 0 } = getWbbPayment(kind, included.flatMap(pricesOf));
  const { monthlyPrice: boosterPrice = 0 } = getWbbPayment(kind, getCoverageProductOfferingTotalPrice(offer));
  return { offeringMonthlyPrice, monthlyTotalPrice: offeringMonthlyPrice + boosterPrice };
}

export const useWbbPrice = (kind: PriceKind = PriceKind.FINAL) =>
  useCachedWbbFeed(({ productsAndOffers }) => monthlyPricesOf(productsAndOffers, kind));
