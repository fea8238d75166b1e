import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import { store } from "@quarvel/core/store";
import { refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { selectIsGatewayRebooting } from "./state";
import { type Attempt, tellRefusal } from "./toasts";

// What the restart of a whole network and that of one unit share.

export function giveUp(attempt: Attempt, cause: unknown) {
  const error = new Error("Network restart failed, reattempting...");
  logger.error("NetworkRestartModule.runRestartFlow ~ Error during network restart process:", error);
  tellRefusal(attempt, cause);
}

export function refreshAfterRestart() {
  realTimeUpdateService.invokeRefresh(UpdateTriggers.RG_REBOOT_OCCURRED);
  refreshDeviceAndProfileData();
}

/** Ends with the restart that the gateway is in, wherever that was started. */
export const untilGatewaySettles = (ban: string) =>
  duringSession(
    new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (selectIsGatewayRebooting(ban)(store.getState())) return;
        stop();
        resolve();
      });
    }),
  );
