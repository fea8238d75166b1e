import { mayHaveArrived, NotConfirmed } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { getErrorStatus, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { getExtenderStatus, getRouterStatus } from "./gatewayService";
import { DELAY_TIMEOUT_MS } from "./waitUntilOnline";

const PAUSE_BETWEEN_LOOKS_MS = 5 * TimeInMs.SECOND;

/** What servers on the way answer when the gateway's service did not. */
const LOST = [408, 502, 504];

/**
 * The outcome of a request to restart. When its answer is lost the unit itself tells: one that goes away soon after
 * has got the request, and is not to be restarted a second time.
 */
export async function orGoneDown<Answer>(
  request: Promise<ServiceResult<Answer>>,
  isDown: () => Promise<boolean>,
): Promise<ServiceResult<Answer | undefined>> {
  const result = await request;
  const [error] = result;
  const status = getErrorStatus(error);
  const isLost = error && mayHaveArrived(error) && !(error instanceof NotConfirmed);
  if (!isLost || (status && !LOST.includes(status))) return result;
  for (let passedMs = 0; passedMs < DELAY_TIMEOUT_MS; passedMs += PAUSE_BETWEEN_LOOKS_MS) {
    await sessionDelay(PAUSE_BETWEEN_LOOKS_MS);
    if (await isDown()) return [undefined, undefined];
  }
  return result;
}

// By the back end's word: that it cannot be asked may be the phone's own trouble.

export async function isGatewayDown(ban: string): Promise<boolean> {
  const [, answer] = await getRouterStatus(ban);
  return answer?.payload.status === RouterStatus.OFFLINE;
}

export async function isExtenderDown(ban: string, serialNo: string): Promise<boolean> {
  const [, answer] = await getExtenderStatus(ban, serialNo);
  return answer?.payload.online === false;
}
