import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { contractOf } from "./contract";
import { getVariantPriceDetails, type Variants } from "./variantPrices";

export interface Payment {
  /** One of `SelectedInstallment`. */
  installment: string | undefined;
  /** One of `SelectedTrevant`. */
  trevant: string | undefined;
  /** A color and capacity that is sold in no other way than at once: paying so was nobody's choice. */
  outrightSku?: string;
}

const WAYS_TO_PAY: Payment[] = [
  { installment: SelectedInstallment.MONTHLY, trevant: SelectedTrevant.BASEPRICE },
  { installment: SelectedInstallment.ONETIME, trevant: SelectedTrevant.BASEPRICE },
  { installment: SelectedInstallment.MONTHLY, trevant: SelectedTrevant.TREVANT },
];

/** The chosen way to pay, or the first one in which this color and capacity is sold. */
export function paymentFor(
  variants: Variants | undefined,
  skuId: string | undefined,
  chosen: Payment,
): Payment {
  const isOffered = ({ installment, trevant }: Payment) =>
    getVariantPriceDetails(variants, skuId, installment, trevant)?.price !== undefined;
  const isChoice = !chosen.outrightSku || chosen.outrightSku === skuId;
  const way = (isChoice ? [chosen, ...WAYS_TO_PAY] : WAYS_TO_PAY).find(isOffered);
  if (!way || way === chosen) return chosen;
  return { ...way, outrightSku: way.installment === SelectedInstallment.ONETIME ? skuId : undefined };
}

/** What a trade-in's credits lower, and the months over which they come: also to whoever has paid at once. */
export const creditedPriceOf = (
  variants: Variants | undefined,
  skuId: string | undefined,
  { installment, trevant }: Payment,
) => ({
  price: getVariantPriceDetails(variants, skuId, installment, trevant)?.price,
  months:
    contractOf(getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY)).contractLength ||
    undefined,
});
