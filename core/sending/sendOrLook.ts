import { logger } from "@quarvel/core/logger";
import { mayHaveArrived, NotConfirmed, NotMade } from "@quarvel/core/network";
import { sessionDelay, sessionValue } from "@quarvel/core/session";
import { getErrorMessage, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";

/** Nobody waits longer to hear what has become of a change. */
const LONGEST_LOOK_MS = 5 * TimeInMs.SECOND;

/** What may have been made: neither its answer nor the look has told. */
const open = sessionValue(() => new Set<string>());

/**
 * Sends a change, and looks before anybody speaks if its answer was lost: `look` asks for what holds the changed thing,
 * and `isMade` knows it there. A change that was made is a success with what was seen; of one that was not, `NotMade`
 * says so. Where the look fails as well, `mayHaveArrived` is still true of the failure. A change that a second sending
 * would make twice has a name, `once`: another try then begins with the look.
 */
export async function sendOrLook<Payload, Seen>(
  send: () => Promise<ServiceResult<Payload>>,
  look: () => Promise<ServiceResult<Seen>>,
  isMade: (seen: Seen) => boolean,
  once?: string,
): Promise<ServiceResult<Payload | Seen>> {
  const isOpen = once !== undefined && open.value.has(once);
  const result: ServiceResult<Payload> = isOpen ? [new NotConfirmed(), undefined] : await send();
  const [lost] = result;
  if (!lost || !mayHaveArrived(lost)) return result;

  const [notSeen, seen] = (await Promise.race([look(), sessionDelay(LONGEST_LOOK_MS)])) ?? TOO_LATE;
  if (notSeen) {
    logger.info("What became of a change is not known", getErrorMessage(notSeen));
    if (once !== undefined) open.value.add(once);
    return result;
  }
  if (once !== undefined) open.value.delete(once);
  if (isMade(seen)) return [undefined, seen];
  return isOpen ? sendOrLook(send, look, isMade, once) : [new NotMade(lost), undefined];
}

const TOO_LATE: ServiceResult<never> = [new Error("The look took too long"), undefined];
