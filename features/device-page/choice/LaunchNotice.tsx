import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { AddToCalendarCard } from "@quarvel/frame/prompts/launch-reminder";
import type { ColorCapacityCardData, DevicePageState } from "../devicePage";
import { isOnSaleFor } from "../price/continueRules";

/** Tells from when on the phone can be bought; nothing to who can buy it now, be it by an early-order link. */
export function LaunchNotice({ comingSoon, saleStatus, deviceName }: ColorCapacityCardData) {
  const canBuy = useSkeletonSelector((page: DevicePageState) => isOnSaleFor(page, saleStatus));
  if (!comingSoon || canBuy) return null;
  return (
    <AddToCalendarCard
      title={comingSoon.toastMessageTitle}
      description={comingSoon.toastMessageBody}
      reminder={comingSoon.addToCalendar}
      deviceName={deviceName}
    />
  );
}
