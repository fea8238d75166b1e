import { logger } from "@quarvel/core/logger";
import { mayHaveArrived, NotMade } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { getErrorMessage, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";

/** Nobody waits longer to hear what has become of a change. */
const LONGEST_LOOK_MS = 5 * TimeInMs.SECOND;

/**
 * Sends a change, and looks before anybody speaks if its answer was lost: `look` asks for what holds the changed thing,
 * and `isMade` knows it there. A change that was made is a success with what was seen; of one that was not, `NotMade`
 * says so. Where the look fails as well, `mayHaveArrived` is still true of the failure.
 */
export async function sendOrLook<Payload, Seen>(
  send: () => Promise<ServiceResult<Payload>>,
  look: () => Promise<ServiceResult<Seen>>,
  isMade: (seen: Seen) => boolean,
): Promise<ServiceResult<Payload | Seen>> {
  const result = await send();
  const [lost] = result;
  if (!lost || !mayHaveArrived(lost)) return result;

  const [notSeen, seen] = (await Promise.race([look(), sessionDelay(LONGEST_LOOK_MS)])) ?? TOO_LATE;
  if (notSeen) {
    logger.info("What became of a change is not known", getErrorMessage(notSeen));
    return result;
  }
  return isMade(seen) ? [undefined, seen] : [new NotMade(lost), undefined];
}

const TOO_LATE: ServiceResult<never> = [new Error("The look took too long"), undefined];
