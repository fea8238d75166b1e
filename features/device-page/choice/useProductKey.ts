import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import { type DevicePageState, selectSku } from "../devicePage";

/**
 * The key of the phone on the page. A link may name it by its SKU alone: where it comes in one color, no card knows its
 * key but the row of phones.
 */
export function useProductKey(keyOf: (skuId: string) => string | undefined): string | undefined {
  const share = useUpdateSkeletonState();
  const productKey = useSkeletonSelector((state: DevicePageState) => state.productKey);
  const skuId = useSkeletonSelector(selectSku);
  const keyOfSku = skuId && keyOf(skuId);
  useLayoutEffect(() => {
    if (!productKey && keyOfSku) share({ productKey: keyOfSku });
  }, [productKey, keyOfSku, share]);
  return productKey;
}
