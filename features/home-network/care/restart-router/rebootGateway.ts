import { oneAtATime } from "@quarvel/core/sending";
import {
  gatewayRecord,
  initRouterRebootPersistence,
  loadGatewayStatus,
  STILL_POLLING,
  waitForGateway,
} from "@quarvel/features/home-network/gateway";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { refreshAfterRestart } from "@quarvel/features/home-network/restart";
import type { RebootOutcome } from "../names";

/** A page that is opened again while the gateway reboots gets the outcome of that same reboot. */
export const rebootGateway = oneAtATime(
  async (ban: string): Promise<RebootOutcome> => {
    if (ban && !gatewayRecord(ban)) await loadGatewayStatus(ban);
    const [error, result] = await initRouterRebootPersistence(ban);
    if (error) return "refused";

    const status = result === STILL_POLLING ? (await waitForGateway(ban)).status : result;
    refreshAfterRestart();
    return status === RouterStatus.ONLINE ? "back" : "away";
  },
  (ban) => ban,
);
