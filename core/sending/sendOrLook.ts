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

export interface Change<Result, Seen, Shown> {
  name: ChangeName;
  send: () => Promise<Result>;
  look: Looking<Seen>["look"];
  /**
   * Whether an answer of the look shows what is wished; `undefined` of one that doesn't tell. Where only a comparison can
   * show it, it is compared with `before`, and without that it doesn't tell: the same may have been changed elsewhere.
   */
  isMade: (seen: Seen, before?: Seen) => boolean | undefined;
  /** What the look would have answered before the first try. */
  before?: Seen;
  /** Says what was seen as the back end would have answered; else it is handed on as it is. */
  answerOf?: (seen: Seen, before?: Seen) => Shown;
  /** A second sending would make it twice: it waits for a look that was answered. */
  once?: boolean;
  /** The back end may be at work on it for longer than anybody looks. */
  isSlow?: boolean;
}

/** Keeps its `before` and `once`: what the next press knows of them may be newer than the first try. */
interface OpenChange {
  before: unknown;
  once?: boolean;
  /** What the last try has come to. */
  outcome: unknown;
  /** For all that was seen since it may be made. What must not be made twice may also come after the last look. */
  isInDoubt: boolean;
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

async function attempt<Result extends ServiceResult<unknown, unknown>, Seen, Shown = Seen>(
  change: Change<Result, Seen, Shown>,
): Promise<Result | ServiceResult<NoInfer<Shown>, NotMade>> {
  const { name, send, look, isMade, answerOf, isSlow } = change;
  const wish = JSON.stringify(name.wish);
  const earlier = openChanges.value.get(name.thing)?.get(wish);
  const { once } = earlier ?? change;
  const first = (earlier ?? change).before as Seen | undefined;
  const made = (seen: Seen, before?: Seen): ServiceResult<Shown, never> => {
    settle(name);
    return [undefined, answerOf ? answerOf(seen, before) : (seen as unknown as Shown)];
  };

  // What merely differs since an earlier try may have been changed elsewhere. What is new is that try's.
  const isMadeSince = (seen: Seen) => isMade(seen, first) && (once || isMade(seen));
  const lookingBack: Looking<Seen> = { look, isMade: isMadeSince };

  let sight = earlier && (await lookOnce(lookingBack));
  const isUnderWay = earlier && once && isSlow && !hasEnded((earlier.outcome as Result)[0]);
  if (isUnderWay && sight?.outcome === "notThere") sight = await lookUntil(lookingBack);
  if (sight?.outcome === "made") return made(sight.seen, first);
  if (sight?.outcome === "unknown" && once && earlier?.isInDoubt) return earlier.outcome as Result;

  // So another sending counts from what this press has seen.
  const before = earlier && !once ? sight?.seen : first;
  const result = await send();
  const [failure] = result;
  if (!failure) {
    settle(name);
    return result;
  }

  if (mayHaveArrived(failure)) {
    const open: OpenChange = { before: first, once, outcome: result, isInDoubt: true };
    keepOpen(name.thing, wish, open);
    const isSettled = hasEnded(failure);
    const looking: Looking<Seen> = {
      look,
      isMade(seen) {
        const isNew = isMade(seen, before);
        return isNew === false && earlier?.isInDoubt ? isMadeSince(seen) : isNew;
      },
    };
    const { outcome, seen } = await lookUntil(looking, { isSettled });
    if (outcome === "made") return made(seen as Seen, before);
    if (outcome === "unknown" || (isSlow && !isSettled)) return result;
    open.isInDoubt = !!once && !isSettled;
    return [new NotMade(failure), undefined];
  }

  if (!earlier) return result;
  if (isNotSent(failure)) {
    const isOpen = earlier.isInDoubt && sight?.outcome === "unknown";
    return isOpen ? (earlier.outcome as Result) : result;
  }
  // What an earlier try has made is refused at the next one.
  sight = await lookOnce(lookingBack);
  if (sight.outcome === "made") return made(sight.seen, first);
  if (sight.outcome === "unknown") return earlier.outcome as Result;
  openChanges.value.get(name.thing)?.delete(wish);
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
