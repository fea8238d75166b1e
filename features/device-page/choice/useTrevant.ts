/*
 * Reads and switches the programme choice in the shared page state, and prices the chosen SKU with
 * and without it. Both prices are looked up for monthly payments, whatever way to pay is chosen.
 */
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, usePagePrices, type Variants } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { selectInstallment, selectSku, selectTrevant } from "../devicePage";

/** The programme's monthly price and the plain one. It belongs to monthly payments: else it has no price. */
export function useTrevant(ofCard: Variants | undefined) {
  const variants = usePagePrices(ofCard);
  const share = useUpdateSkeletonState();
  const skuId = useSkeletonSelector(selectSku);
  const isChosen = useSkeletonSelector(selectTrevant) === SelectedTrevant.TREVANT;
  const isMonthly = useSkeletonSelector(selectInstallment) === SelectedInstallment.MONTHLY;
  const priceWith = (trevant: SelectedTrevant) =>
    getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant)?.price;
  const price = priceWith(SelectedTrevant.TREVANT);
  const choose = (isTrevant: boolean) =>
    share({ selectedTrevant: isTrevant ? SelectedTrevant.TREVANT : SelectedTrevant.BASEPRICE });

  // Paying in full hides only the programme's price. The plain price and isChosen stay as they
  // are, so the choice is still there when monthly payments come back.
  return {
    price: isMonthly ? price : undefined,
    plainPrice: priceWith(SelectedTrevant.BASEPRICE),
    isChosen,
    choose,
  };
}
