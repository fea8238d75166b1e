/*
 * Restarts an account's gateway, or waits for a restart already under way, and gives its end as
 * "back", "away" or "refused". Calls go through `oneAtATime`, keyed by the account.
 */
import { oneAtATime } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import {
  gatewayRecord,
  initRouterRebootPersistence,
  loadGatewayStatus,
} from "@quarvel/features/home-network/gateway";
import { RouterStatus } from "@quarvel/features/home-network/names";
import {
  refreshAfterRestart,
  selectIsGatewayRebooting,
  untilGatewaySettles,
} from "@quarvel/features/home-network/restart";
import { refusalLine } from "@quarvel/frame/failure-words";
import type { RebootResult } from "../names";

/**
 * Any status but ONLINE counts as "away", a missing one too.
 */
const outcomeOf = (status?: string): RebootResult => ({
  outcome: status === RouterStatus.ONLINE ? "back" : "away",
});

/** While the gateway restarts, from here or from the dashboard, the answer is the outcome of that same restart. */
export const rebootGateway = oneAtATime(
  async (ban: string): Promise<RebootResult> => {
    // The record is asked for before the check below, so that a restart begun elsewhere is not
    // missed for want of data.
    if (ban && !gatewayRecord(ban)) await loadGatewayStatus(ban);
    if (getAppSelector(selectIsGatewayRebooting(ban))) {
      await untilGatewaySettles(ban);
      return outcomeOf(gatewayRecord(ban)?.status);
    }

    const [error, status] = await initRouterRebootPersistence(ban);
    if (error) return { outcome: "refused", why: refusalLine(error) };
    refreshAfterRestart();
    return outcomeOf(status);
  },
  (ban) => ban,
);
