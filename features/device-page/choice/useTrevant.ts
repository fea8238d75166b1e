import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, type Variants } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import { selectInstallment, selectSku, selectTrevant } from "../devicePage";

/** The programme's monthly price and the plain one. It belongs to monthly payments: else it has no price. */
export function useTrevant(variants: Variants | undefined) {
  const share = useUpdateSkeletonState();
  const skuId = useSkeletonSelector(selectSku);
  const isChosen = useSkeletonSelector(selectTrevant) === SelectedTrevant.TREVANT;
  const isMonthly = useSkeletonSelector(selectInstallment) === SelectedInstallment.MONTHLY;
  const priceWith = (trevant: SelectedTrevant) =>
    getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant)?.price;
  const price = priceWith(SelectedTrevant.TREVANT);
  const choose = (isTrevant: boolean) =>
    share({ selectedTrevant: isTrevant ? SelectedTrevant.TREVANT : SelectedTrevant.BASEPRICE });

  // Chosen for another phone: nobody could take back here what this one isn't sold with.
  const isNotOffered = isChosen && !!variants?.[skuId ?? ""] && price === undefined;
  useLayoutEffect(() => {
    if (isNotOffered) share({ selectedTrevant: SelectedTrevant.BASEPRICE });
  }, [isNotOffered, share]);

  return {
    price: isMonthly ? price : undefined,
    plainPrice: priceWith(SelectedTrevant.BASEPRICE),
    isChosen,
    choose,
  };
}
