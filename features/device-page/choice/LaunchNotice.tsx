import { ComingSoonCard } from "@quarvel/features/buying/obstacles";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { ColorCapacityCardData, DevicePageState } from "../devicePage";
import { isOnSaleFor } from "../price/continueRules";

/** Tells from when on the phone can be bought; nothing to whoever can buy it now, be it by an early-order link. */
export function LaunchNotice({ comingSoon, saleStatus, deviceName }: ColorCapacityCardData) {
  const canBuy = useSkeletonSelector((page: DevicePageState) => isOnSaleFor(page, saleStatus));
  return !comingSoon || canBuy ? null : <ComingSoonCard comingSoon={comingSoon} deviceName={deviceName} />;
}
