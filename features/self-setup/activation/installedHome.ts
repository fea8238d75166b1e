import { logger } from "@quarvel/core/logger";
import { oneAtATime } from "@quarvel/core/sending";
import {
  gatewayRecord,
  refreshUserServiceInfoAndAccountStatuses,
} from "@quarvel/features/home-network/gateway";
import { refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

export const storedNetworks = (ban: string): WifiNetwork[] =>
  Object.values(gatewayRecord(ban)?.networks ?? {});

/**
 * Reads the account and its gateway anew and stores both. Answers whether the networks could be read: a gateway that is
 * away tells none, and those that are stored may have changed.
 */
export const fetchRouterNetworks = oneAtATime(
  async (ban: string) => {
    const [error, status] = await refreshUserServiceInfoAndAccountStatuses(ban);
    if (error) logger.error(`CSIPage ~ Error occurred while fetching router networks: ${error.message}`);
    return !!status?.networks;
  },
  (ban) => ban,
);

/** The new equipment is part of the home from now on, however the customer leaves the flow. */
export async function announceInstallation(ban: string) {
  await fetchRouterNetworks(ban);
  refreshDeviceAndProfileData();
  realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
}
