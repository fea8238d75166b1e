/*
 * Reads what the customer has chosen from the page's shared state, and puts it right when the
 * offer no longer has it. The active variant's key is the starting point for finding the variant,
 * for correcting the choice and for the price. Of these hooks only usePhoneAsOffered writes to the
 * state; the others follow it.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectPortInDiscount, useAsOffered } from "@quarvel/features/buying/choice";
import { PaymentOptionType, SelectedInstallment } from "@quarvel/features/buying/names";
import { paymentFor, usePagePrices, type Variants } from "@quarvel/features/buying/price";
import {
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useMemo } from "react";
import {
  chosenPriceOf,
  type DevicePageState,
  type DeviceVariant,
  getActiveVariantKey,
  paymentOf,
} from "./device";

export const useActiveVariantKey = () => useSkeletonSelector(getActiveVariantKey);

/**
 * A key that matches no variant gives the first one, so the result is undefined only when the list
 * is empty or missing.
 */
export function useActiveVariant(variants: DeviceVariant[] = []): DeviceVariant | undefined {
  const key = useActiveVariantKey();
  return variants.find(({ skuId }) => skuId === key) ?? variants[0];
}

/** For the summary, which knows them all: a color and capacity that is still there, paid as it is sold. */
export function usePhoneAsOffered(variants: DeviceVariant[] | undefined, prices: Variants | undefined): void {
  const share = useUpdateSkeletonState();
  const skuId = useActiveVariantKey();
  // Without variants there is nothing to compare with, and the current sku counts as the offered
  // one.
  const offeredSku = useActiveVariant(variants)?.skuId ?? skuId;
  useAsOffered(skuId, offeredSku, (selectedSku) => share({ selectedSku }));

  const chosen = useSkeletonMultiSelector(paymentOf);
  // The payment is looked up for offeredSku, not for skuId: when the color or capacity is being
  // replaced, the payment has to suit the phone that takes its place. ONETIME is shared as
  // PAY_IN_FULL; anything else, a missing payment included, as INSTALLMENT.
  useAsOffered(chosen, paymentFor(prices, offeredSku, chosen), (payment) =>
    share({
      selectedInstallment:
        payment?.installment === SelectedInstallment.ONETIME
          ? PaymentOptionType.PAY_IN_FULL
          : PaymentOptionType.INSTALLMENT,
      selectedTrevant: payment?.trevant,
      paymentStandIn: payment?.standIn,
    }),
  );
}

/** What the phone costs as it is chosen now. */
export function useChosenPrice(ofCard: Variants | undefined) {
  const prices = usePagePrices(ofCard);
  const skuId = useActiveVariantKey();
  const page = useSkeletonMultiSelector(
    ({ selectedInstallment, selectedTrevant, selectedTradeIn }: DevicePageState) => ({
      selectedInstallment,
      selectedTrevant,
      selectedTradeIn,
    }),
  );
  const productKey = useSkeletonSelector((page: DevicePageState) => page.productKey);
  const portInDiscount = useAppSelector(selectPortInDiscount(productKey));
  return useMemo(
    () => chosenPriceOf(prices, skuId, page, portInDiscount),
    [prices, skuId, page, portInDiscount],
  );
}
