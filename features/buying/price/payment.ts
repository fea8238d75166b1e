import { isEqual } from "@quarvel/core/utils/pure";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { contractOf } from "./contract";
import { getVariantPriceDetails, type Variants } from "./variantPrices";

interface WayToPay {
  /** One of `SelectedInstallment`. */
  installment: string | undefined;
  /** One of `SelectedTrevant`. */
  trevant: string | undefined;
}

export interface Payment extends WayToPay {
  /** Where the phone in view isn't sold as the customer wants to pay, which was nobody's choice. */
  standIn?: { wanted: WayToPay; taken: WayToPay };
}

const WAYS_TO_PAY: WayToPay[] = [
  { installment: SelectedInstallment.MONTHLY, trevant: SelectedTrevant.BASEPRICE },
  { installment: SelectedInstallment.ONETIME, trevant: SelectedTrevant.BASEPRICE },
  { installment: SelectedInstallment.MONTHLY, trevant: SelectedTrevant.TREVANT },
];

/**
 * The way to pay that was pressed last, or the first one in which this color and capacity is sold. After a look at such
 * a phone the customer pays as before.
 */
export function paymentFor(
  variants: Variants | undefined,
  skuId: string | undefined,
  chosen: Payment,
): Payment {
  const { standIn, ...shown } = chosen;
  const wanted = standIn && isEqual(shown, standIn.taken) ? standIn.wanted : shown;
  const taken = [wanted, ...WAYS_TO_PAY].find(
    ({ installment, trevant }) =>
      getVariantPriceDetails(variants, skuId, installment, trevant)?.price !== undefined,
  );
  if (!taken) return chosen;
  return { ...taken, standIn: taken === wanted ? undefined : { wanted, taken } };
}

/** Of one that isn't chosen yet, what it would cost: where it comes without Trevant, its plain price. */
export const listedPriceOf = (
  variants: Variants | undefined,
  skuId: string | undefined,
  { installment, trevant }: WayToPay,
): number | undefined =>
  getVariantPriceDetails(variants, skuId, installment, trevant)?.price ??
  getVariantPriceDetails(variants, skuId, installment)?.price;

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
