import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { DevicePageState } from "../devicePage";
import { useGetDeviceDetailsInfoQuery } from "./deviceDetailsInfoApi";

/** Of the phone on the page. All its colors share them, so a choice of color asks for nothing. */
export function useDeviceDetails() {
  const { skuId = "", productKey = "" } = useSkeletonMultiSelector((state: DevicePageState) => ({
    skuId: state.defaultSkuId,
    productKey: state.productKey,
  }));
  const { currentData, isFetching, refetch } = useGetDeviceDetailsInfoQuery(
    { skuId, productKey },
    { skip: !skuId },
  );
  return { details: currentData, isLoading: !currentData && (isFetching || !skuId), retry: refetch };
}
