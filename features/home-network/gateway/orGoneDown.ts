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
 * has got the request, and is not to be restarted a second time. `isDown` answers nothing when it could not ask. That
 * may be the restart, too, since the phone may hang on that very unit: only one that is online to the end got nothing.
 */
export async function orGoneDown<Answer>(
  request: Promise<ServiceResult<Answer>>,
  isDown: () => Promise<boolean | undefined>,
): Promise<ServiceResult<Answer | undefined>> {
  const result = await request;
  const [error] = result;
  const status = getErrorStatus(error);
  const isLost = error && mayHaveArrived(error) && !(error instanceof NotConfirmed);
  if (!isLost || (status && !LOST.includes(status))) return result;
  let wasDown: boolean | undefined;
  const end = Date.now() + DELAY_TIMEOUT_MS;
  while (!wasDown && Date.now() < end) {
    await sessionDelay(PAUSE_BETWEEN_LOOKS_MS);
    wasDown = await isDown();
  }
  return wasDown === false ? result : [undefined, undefined];
}

export async function isGatewayDown(ban: string): Promise<boolean | undefined> {
  const [, answer] = await getRouterStatus(ban);
  return answer && answer.payload.status === RouterStatus.OFFLINE;
}

export async function isExtenderDown(ban: string, serialNo: string): Promise<boolean | undefined> {
  const [, answer] = await getExtenderStatus(ban, serialNo);
  const online = answer?.payload.online;
  return online === undefined ? undefined : !online;
}
