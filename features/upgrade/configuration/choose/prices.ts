/*
 * Turns a device's list of price entries into the records that the shop's sums read. The entries
 * are sorted by way to pay, the monthly ones take the trade-in promotion if the line is eligible
 * for it, and each then becomes a record. Reporting also reads the entries before that last step,
 * for fields that the records lack.
 */
import { toCents, toDollars } from "@quarvel/core/utils/pure";
import type { PriceRecord, Variant, Variants } from "@quarvel/features/buying/price";
import {
  type DeviceRecord,
  type DeviceVariant,
  type PriceEntry,
  UpgradeEligibilityStatus,
} from "@quarvel/features/upgrade/state";

/** The three ways to pay for a variant. */
interface MappedPrices {
  monthly?: PriceEntry;
  trevant?: PriceEntry;
  onetime?: PriceEntry;
}

/**
 * Of two entries with the same way to pay, the later one replaces the earlier.
 */
export function getMapPriceObjByTypes(prices: PriceEntry[] = []): MappedPrices {
  // A missing charge is not zero cents, so such a monthly entry counts as trevant.
  const wayOf = ({ type, monthlyTrevantCharge }: PriceEntry) =>
    type === "monthly" && toCents(monthlyTrevantCharge) !== 0 ? "trevant" : type;
  return Object.fromEntries(prices.map((price) => [wayOf(price), price]));
}

/** The promotion for those who hand in the phone that they pay for under the upgrade programme. */
const NEXT_TRADE_IN = "nextTradeIn";
const FIRST_PRIORITY = "1";

function withTradeInPromotion(price: PriceEntry | undefined): PriceEntry | undefined {
  const promotion = price?.promoPricing?.find(
    ({ tradeInEligibilityReason, marketingPriority }) =>
      tradeInEligibilityReason === NEXT_TRADE_IN && marketingPriority === FIRST_PRIORITY,
  );
  // Without an amount the entry stays as it is, with any promotion of its own. Otherwise a copy is
  // made, so the device's data is not changed.
  const promoPrice = toDollars(promotion?.monthlyPromoPrice);
  return promoPrice === undefined ? price : { ...price, promoPrice };
}

export const findPriceForTrevantCustomers = (prices: MappedPrices): MappedPrices => ({
  ...prices,
  monthly: withTradeInPromotion(prices.monthly),
  trevant: withTradeInPromotion(prices.trevant),
});

/**
 * A promotion goes before the net price: 30 beside a net price of 35 gives 30, an empty one gives
 * 35.
 */
const recordOf = (price: PriceEntry | undefined): PriceRecord | undefined =>
  price && {
    price: toDollars(price.promoPrice) ?? toDollars(price.netPrice),
    commitmentTerm: price.commitmentTerm,
    commitmentTermId: price.commitmentTermId,
    contractLength: price.termLength,
    contractType: price.contractType,
  };

/** The entries that hold for a line. */
export function entriesFor({ price }: DeviceVariant, eligible: string | undefined): MappedPrices {
  const mapped = getMapPriceObjByTypes(price);
  const isEarly = eligible === UpgradeEligibilityStatus.TRADE_IN_ELIGIBLE;
  return isEarly ? findPriceForTrevantCustomers(mapped) : mapped;
}

/** What a variant costs for a line, as the shop's sums and the order read it. */
export function priceFor(variant: DeviceVariant, eligible: string | undefined): Variant {
  const { monthly, trevant, onetime } = entriesFor(variant, eligible);
  return {
    productId: variant.productId,
    monthly: { base: recordOf(monthly), trevant: recordOf(trevant) },
    onetime: recordOf(onetime),
  };
}

export const pricesFor = ({ variants = {} }: DeviceRecord, eligible: string | undefined): Variants =>
  Object.fromEntries(Object.entries(variants).map(([sku, variant]) => [sku, priceFor(variant, eligible)]));
