import { isNotSent, mayHaveArrived, NotMade } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getErrorStatus, type ServiceResult } from "@quarvel/core/utils/pure";
import { type Looking, lookOnce, lookUntil } from "./lookUntil";
import { oneAtATime } from "./oneAtATime";

/** What a change is known by until its outcome is. */
export interface ChangeName {
  /** What changes, with its account. What is new is a thing of its own, not the list that it comes into. */
  thing: string;
  /** All that is wished of it. */
  wish: unknown;
}

export interface Change<Result, Seen, Before> {
  name: ChangeName;
  send: () => Promise<Result>;
  look: Looking<Seen>["look"];
  /** `before` is what was known before the first try. `undefined` says that this answer doesn't tell. */
  isMade: (seen: Seen, before: Before) => boolean | undefined;
  before?: Before;
  /** A second sending would make it twice: it waits for a look that was answered. */
  once?: boolean;
  /** The back end may be at work on it for longer than anybody looks. */
  isSlow?: boolean;
}

interface OpenChange {
  /** What the last try has come to. */
  outcome: unknown;
  before: unknown;
}

/** By thing and wish: what may have been made, as no answer and no look has told. */
const openChanges = sessionValue(() => new Map<string, Map<string, OpenChange>>());

/** For a change that was seen elsewhere. Earlier wishes for the same thing no longer count, either. */
export function settle({ thing }: ChangeName): void {
  openChanges.value.delete(thing);
}

function keepOpen(thing: string, wish: string, change: OpenChange): void {
  const wishes = openChanges.value.get(thing) ?? new Map<string, OpenChange>();
  openChanges.value.set(thing, wishes.set(wish, change));
}

/** After these answers nothing goes on behind them: one answered look is enough. */
export const hasEnded = (failure: unknown): boolean => [500, 503].includes(getErrorStatus(failure) ?? 0);

async function attempt<Result extends ServiceResult<unknown, unknown>, Seen, Before>(
  change: Change<Result, Seen, Before>,
): Promise<Result | ServiceResult<Seen, NotMade>> {
  const { name, send, look, isMade, once, isSlow } = change;
  const wish = JSON.stringify(name.wish);
  const earlier = openChanges.value.get(name.thing)?.get(wish);
  const before = (earlier?.before ?? change.before) as Before;
  const looking: Looking<Seen> = { look, isMade: (seen) => isMade(seen, before) };
  const made = (seen: Seen): ServiceResult<Seen, never> => {
    settle(name);
    return [undefined, seen];
  };

  let sight = earlier && (await lookOnce(looking));
  const isUnderWay = earlier && once && isSlow && !hasEnded((earlier.outcome as Result)[0]);
  if (isUnderWay && sight?.outcome === "notThere") sight = await lookUntil(looking);
  if (sight?.outcome === "made") return made(sight.seen);
  if (sight?.outcome === "unknown" && once) return earlier?.outcome as Result;

  const result = await send();
  const [failure] = result;
  if (!failure) {
    settle(name);
    return result;
  }

  if (mayHaveArrived(failure)) {
    keepOpen(name.thing, wish, { outcome: result, before });
    const isSettled = hasEnded(failure);
    const { outcome, seen } = await lookUntil(looking, { isSettled });
    if (outcome === "made") return made(seen);
    return outcome === "notThere" && (isSettled || !isSlow) ? [new NotMade(failure), undefined] : result;
  }

  if (!earlier) return result;
  // What an earlier try has made is refused at the next one.
  const isRefused = !isNotSent(failure);
  if (isRefused) sight = await lookOnce(looking);
  if (sight?.outcome === "made") return made(sight.seen);
  if (sight?.outcome === "unknown") return earlier.outcome as Result;
  if (isRefused) openChanges.value.get(name.thing)?.delete(wish);
  return result;
}

/**
 * Sends a change, and looks before anybody speaks if its answer was lost. A change that was made is a success with what
 * was seen; of one that was not, `NotMade` says so. Where nobody can tell, `mayHaveArrived` is true of the failure.
 * Until the outcome is known, each further try of the same name begins with a look, so that nothing is made twice and
 * no refusal hides that an earlier try has done it. A call whose name is under way sends nothing, and gets its outcome.
 */
export const sendOrLook = oneAtATime(attempt, ({ name }) =>
  JSON.stringify([name.thing, name.wish]),
) as typeof attempt;
