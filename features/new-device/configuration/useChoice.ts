import { useAppSelector } from "@quarvel/core/store";
import { selectNewDevicePurchase } from "@quarvel/features/buying/choice";
import type { Variants } from "@quarvel/features/buying/price";
import { useSkeletonMultiSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { useMemo } from "react";
import { chosenPriceOf, type DevicePageState, type DeviceVariant, getActiveVariantKey } from "./device";

export const useActiveVariantKey = () => useSkeletonSelector(getActiveVariantKey);

export function useActiveVariant(variants: DeviceVariant[] = []): DeviceVariant | undefined {
  const key = useActiveVariantKey();
  return variants.find(({ skuId }) => skuId === key) ?? variants[0];
}

/** What the phone costs as it is chosen now. */
export function useChosenPrice(prices: Variants | undefined) {
  const skuId = useActiveVariantKey();
  const page = useSkeletonMultiSelector(
    ({ selectedInstallment, selectedTrevant, selectedTradeIn }: DevicePageState) => ({
      selectedInstallment,
      selectedTrevant,
      selectedTradeIn,
    }),
  );
  const { portInDiscount } = useAppSelector(selectNewDevicePurchase);
  return useMemo(
    () => chosenPriceOf(prices, skuId, page, portInDiscount),
    [prices, skuId, page, portInDiscount],
  );
}
