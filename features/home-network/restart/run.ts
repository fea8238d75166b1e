import { logger } from "@quarvel/core/logger";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { type Attempt, tellRefusal } from "./toasts";

// What the restart of a whole network and that of one unit share.

/** A unit still answers for a while after it was told to restart. */
export const DELAY_TIMEOUT_MS = 40 * TimeInMs.SECOND;

export function giveUp(attempt: Attempt) {
  const error = new Error("Network restart failed, reattempting...");
  logger.error("NetworkRestartModule.runRestartFlow ~ Error during network restart process:", error);
  tellRefusal(attempt);
}

export function refreshAfterRestart() {
  realTimeUpdateService.invokeRefresh(UpdateTriggers.RG_REBOOT_OCCURRED);
  refreshDeviceAndProfileData();
}
