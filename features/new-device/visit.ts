import { featureFlagsManager } from "@quarvel/core/flags";
import { AgnosticIntent, DEEP_LINK_PPO_AAL } from "@quarvel/features/buying/names";
import { isDeviceAvailableBySaleStatus } from "@quarvel/features/buying/price";
import type { DeviceConfigurationParams, DeviceSelectionParams, NewDeviceVisit } from "./names";

export const hasEarlyOrderLink = ({ deepLinkAction }: NewDeviceVisit = {}): boolean =>
  deepLinkAction === DEEP_LINK_PPO_AAL;

/** Whether this customer can buy the phone now. */
export const isOnSaleFor = (visit: DeviceConfigurationParams, saleStatus = visit.saleStatus): boolean =>
  isDeviceAvailableBySaleStatus(hasEarlyOrderLink(visit), saleStatus);

/**
 * What the shared product page is opened with; nothing where a new line has a page of its own. A link may come
 * without a word of what the phone is for, and this catalogue sells new lines.
 */
export function agnosticDataOf({ agnosticData }: DeviceSelectionParams = {}) {
  if (!agnosticData || !featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC")) return undefined;
  return { ...agnosticData, agnosticIntent: agnosticData.agnosticIntent ?? AgnosticIntent.AAL };
}
