import { logger } from "@quarvel/core/logger";
import { sessionDelay } from "@quarvel/core/session";
import { getErrorMessage, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";

/** Nobody waits longer to hear what has become of a change. */
const LONGEST_LOOK_MS = 5 * TimeInMs.SECOND;

export interface Looking<Seen> {
  /** Asks for what holds the changed thing. */
  look: () => Promise<ServiceResult<Seen>>;
  /** `undefined` of an answer that doesn't tell: the field in question may be missing from it. */
  isMade: (seen: Seen) => boolean | undefined;
}

/** What looking has shown; "unknown" if no look was answered, or none that tells. */
export type Sight<Seen> = { outcome: "made"; seen: Seen } | { outcome: "notThere" | "unknown"; seen?: Seen };

const timeToLook = () => sessionDelay(LONGEST_LOOK_MS).then(() => TOO_LATE);
const TOO_LATE: ServiceResult<never> = [new Error("The look took too long"), undefined];

export async function lookOnce<Seen>(
  { look, isMade }: Looking<Seen>,
  end = timeToLook(),
): Promise<Sight<Seen>> {
  const [error, seen] = await Promise.race([look(), end]);
  if (error) {
    logger.info("What became of a change could not be seen", getErrorMessage(error));
    return { outcome: "unknown" };
  }
  const isThere = isMade(seen as Seen);
  if (isThere) return { outcome: "made", seen: seen as Seen };
  return { outcome: isThere === undefined ? "unknown" : "notThere", seen };
}

/**
 * Looks every second until the change shows, for five seconds at most: the back end may still be at work on it.
 * `isSettled` says that it isn't, so that one answered look is enough.
 */
export async function lookUntil<Seen>(
  looking: Looking<Seen>,
  { isSettled = false } = {},
): Promise<Sight<Seen>> {
  const end = timeToLook();
  let outcome: "notThere" | "unknown" = "unknown";
  for (;;) {
    const sight = await lookOnce(looking, end);
    if (sight.outcome === "made") return sight;
    if (sight.outcome === "notThere") outcome = "notThere";
    const isEnough = isSettled && outcome === "notThere";
    if (isEnough || (await Promise.race([sessionDelay(TimeInMs.SECOND), end]))) return { outcome };
  }
}
