/*
 * Sends a device's new priority to the service and, after a success, writes it to the store and
 * refreshes the landing data.
 */
import { getAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { setPriority } from "@quarvel/features/home-network/controls";
import {
  refreshInternetLanderData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";

export async function changePriority(
  macId: string,
  isPriority: boolean,
  ban: string,
): Promise<ServiceResult<unknown>> {
  const result = await setPriority(isPriority, macId, ban);
  // After a failure the store keeps the old priority, and the caller finds the error in first
  // place.
  if (result[0]) return result;
  getAppDispatch()(setMultipleNetworkDevices({ macIds: [macId], ban, updates: { isPriority } }));
  refreshInternetLanderData();
  return result;
}
