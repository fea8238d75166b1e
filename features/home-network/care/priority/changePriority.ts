import { getAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { prioritizeDevice } from "@quarvel/features/home-network/controls";
import {
  refreshInternetLanderData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";

export async function changePriority(
  macId: string,
  isPriority: boolean,
  ban: string,
): Promise<ServiceResult<true>> {
  const isChanged = await prioritizeDevice(isPriority ? "true" : "false", macId, ban);
  if (!isChanged) return [new Error("The priority was not changed"), undefined];
  getAppDispatch()(setMultipleNetworkDevices({ macIds: [macId], updates: { isPriority } }));
  refreshInternetLanderData();
  return [undefined, true];
}
