import { toCents, toDollars } from "@quarvel/core/utils/pure";
import {
  PortInOfferDiscountType,
  SelectedInstallment,
  SelectedTrevant,
} from "@quarvel/features/buying/names";
import { contractOf, type PriceTerms } from "./contract";

/** A price and the terms under which it holds. */
export interface PriceRecord extends PriceTerms {
  /** In dollars. */
  price?: number;
  /** The part of it that Trevant costs, where the back end tells it. */
  monthlyTrevantCharge?: number;
}

/** One colour and capacity of a phone. */
export interface Variant {
  productId?: string;
  model?: string;
  cpopProductcode?: string;
  monthly?: { base?: PriceRecord; trevant?: PriceRecord };
  onetime?: PriceRecord;
}

export type Variants = Record<string, Variant | undefined>;

export interface PortInOffer {
  value?: number;
  type?: string;
}

/** The price that holds for the customer's choices. Whoever pays at once has no programme price. */
export function getVariantPriceDetails(
  variants: Variants | undefined,
  skuId: string | undefined,
  installment: string | undefined,
  trevant?: string,
): PriceRecord | undefined {
  const record = recordOf(variants?.[skuId ?? ""], installment, trevant);
  // An empty text is no price, either.
  return record && toDollars(record.price) === undefined ? { ...record, price: undefined } : record;
}

function recordOf(
  variant: Variant | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): PriceRecord | undefined {
  if (installment === SelectedInstallment.ONETIME) return variant?.onetime;
  if (installment !== SelectedInstallment.MONTHLY) return undefined;
  const { base, trevant: withTrevant } = variant?.monthly ?? {};
  if (trevant !== SelectedTrevant.TREVANT) return base;
  // It is paid over the same months, which only the base price has to name.
  return withTrevant && contractOf(withTrevant).contractLength === undefined
    ? { ...withTrevant, contractLength: contractOf(base).contractLength }
    : withTrevant;
}

/** What the trade-in takes off each month's price. */
export const getMonthlyTradeInDiscount = (
  tradeIn: { tradeInPrice?: number } | undefined,
  months = 1,
): number => (tradeIn?.tradeInPrice ?? 0) / (months || 1);

/** What a kept number takes off each month's price. */
export function getPortInDiscount(
  variants: Variants | undefined,
  skuId: string | undefined,
  offer: PortInOffer | undefined,
): number {
  const fullPrice = variants?.[skuId ?? ""]?.onetime?.price;
  if (!fullPrice || !offer?.value) return 0;
  const months = monthsOf(variants, skuId);
  if (offer.type === PortInOfferDiscountType.FLAT_OFF) return offer.value / months;
  return offer.type === PortInOfferDiscountType.PERCENTAGE ? (fullPrice * offer.value) / 100 / months : 0;
}

/** A phone's monthly price after all that is taken off, which never makes it negative. */
export function getMonthlyPrice(
  variants: Variants | undefined,
  skuId: string | undefined,
  tradeIn: { tradeInPrice?: number } | undefined,
  trevant: string | undefined,
  portInOffer: PortInOffer | undefined,
): number {
  const { price = 0 } = getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant) ?? {};
  const tradeInCredit = getMonthlyTradeInDiscount(tradeIn, monthsOf(variants, skuId));
  const numberCredit = getPortInDiscount(variants, skuId, portInOffer);
  // Each credit stands on the bill by itself, in whole cents.
  return Math.max(0, centsOf(price) - centsOf(tradeInCredit) - centsOf(numberCredit)) / 100;
}

interface PhoneChoice {
  skuId: string | undefined;
  /** One of `SelectedInstallment`. */
  installment: string | undefined;
  /** One of `SelectedTrevant`. */
  trevant?: string;
  /** A reward card lowers no price. */
  tradeIn?: { totalDiscount?: number };
  portInOffer?: PortInOffer;
}

export interface PhonePrices {
  /** In dollars, after and before all credits. Below zero it lowers what else the line costs. */
  monthlyPrice: number;
  formerMonthlyPrice: number;
  todayPrice: number;
}

/**
 * Credits are paid on the bill, month by month: whoever pays at once pays the whole price, and less for the plan.
 * Nothing where the phone isn't sold in the chosen way.
 */
export function getPhonePrices(variants: Variants | undefined, choice: PhoneChoice): PhonePrices | undefined {
  const { skuId, installment, trevant, tradeIn, portInOffer } = choice;
  const price = toDollars(getVariantPriceDetails(variants, skuId, installment, trevant)?.price);
  if (price === undefined) return undefined;
  const credit = { tradeInPrice: tradeIn?.totalDiscount };
  if (installment !== SelectedInstallment.MONTHLY) {
    // A phone that is sold outright only has no months over which they could come.
    const months = contractOf(variants?.[skuId ?? ""]?.monthly?.base).contractLength;
    const creditCents = months ? centsOf(getMonthlyTradeInDiscount(credit, months)) : 0;
    return { monthlyPrice: (0 - creditCents) / 100, formerMonthlyPrice: 0, todayPrice: price };
  }
  return {
    monthlyPrice: getMonthlyPrice(variants, skuId, credit, trevant, portInOffer),
    formerMonthlyPrice: price,
    todayPrice: 0,
  };
}

const centsOf = (dollars: number) => toCents(dollars) ?? 0;

const monthsOf = (variants: Variants | undefined, skuId: string | undefined) =>
  contractOf(variants?.[skuId ?? ""]?.monthly?.base).contractLength || 1;
