import { featureFlagsManager } from "@quarvel/core/flags";
import { DeviceSaleStatus, NumberPortInSelectionEnum } from "@quarvel/features/buying/names";

/** Whether the phone can be bought now; some can only by whoever came with an early-order link. */
export function isDeviceAvailableBySaleStatus(
  hasEarlyOrderLink: boolean,
  saleStatus: string | undefined,
): boolean {
  if (
    !saleStatus ||
    saleStatus === DeviceSaleStatus.AVAILABLE ||
    saleStatus === DeviceSaleStatus.PRE_ORDER_AVAILABLE
  )
    return true;
  if (featureFlagsManager.getFeatureFlag("SVC_GET_READY_FORCE_COMING_SOON")) return false;
  return saleStatus === DeviceSaleStatus.DEEP_LINK_PRE_ORDER_AVAILABLE && hasEarlyOrderLink;
}

/**
 * Whether the number of a new device's line is settled, or need not be. Exempt is who has no wireless service yet: the
 * page that sells upgrades, too, exempts those who have some.
 */
export function isContinueButtonEnabled(
  isExemptFromNumber: boolean,
  numberOption: string | undefined,
  isBlocked: boolean,
): boolean {
  if (isBlocked) return false;
  const hasNumber = !!numberOption && numberOption !== NumberPortInSelectionEnum.NOTHING_SELECTED;
  const isExempt =
    isExemptFromNumber && featureFlagsManager.getFeatureFlag("SVC_NUMBER_PORT_IN_IS_WIRELESS_CHECK");
  return isExempt || hasNumber || !featureFlagsManager.getFeatureFlag("SVC_NUMBER_PORT_IN");
}
