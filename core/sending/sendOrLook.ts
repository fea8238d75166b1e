import { isNotSent, mayHaveArrived, NotMade, refusalKind } from "@quarvel/core/network";
import { duringSession, sessionValue } from "@quarvel/core/session";
import { getErrorStatus, type ServiceResult } from "@quarvel/core/utils/pure";
import { type Confirmed, dropConfirmed, keepConfirmed } from "./confirmed";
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
  /** Has answers of the look that lag behind the yes show the change all the same, as `keepConfirmed` does. */
  kept?: Pick<Confirmed<NoInfer<Seen>>, "reading" | "lay" | "askAgain">;
  /** Loads anew what shows the thing: after a failure it may be otherwise by now. */
  renew?: () => unknown;
}

/** What may have been made, as no answer and no look has told. */
interface OpenChange<Result = unknown, Seen = unknown> {
  /** As the first try knew them: what the next press knows may be newer than that try. */
  before?: Seen;
  once?: boolean;
  /** What the last try has come to. */
  outcome: Result;
  /** The back end may still be at work on one of the lost tries. */
  mayCome: boolean;
  /** Nobody could tell what became of the last try, and so it was said. */
  isUnknown: boolean;
}

/** By thing and wish. */
const openChanges = sessionValue(() => new Map<string, Map<string, OpenChange>>());

const openOf = ({ thing, wish }: ChangeName) => openChanges.value.get(thing)?.get(JSON.stringify(wish));

function keepOpen({ thing, wish }: ChangeName, open: OpenChange): void {
  const wishes = openChanges.value.get(thing) ?? new Map<string, OpenChange>();
  openChanges.value.set(thing, wishes.set(JSON.stringify(wish), open));
}

const forget = ({ thing, wish }: ChangeName) => openChanges.value.get(thing)?.delete(JSON.stringify(wish));

/** For a change that was seen elsewhere. Earlier wishes for the same thing no longer count, either. */
export function settle({ thing }: ChangeName): void {
  openChanges.value.delete(thing);
}

/** After these answers nothing goes on behind them: one answered look is enough. */
export const hasEnded = (failure: unknown): boolean => [500, 503].includes(getErrorStatus(failure) ?? 0);

type AnyResult = ServiceResult<unknown, unknown>;
type Outcome<Result, Shown> = Result | ServiceResult<Shown, NotMade>;

async function attempt<Result extends AnyResult, Seen, Shown = Seen>(
  change: Change<Result, Seen, Shown>,
): Promise<Outcome<Result, NoInfer<Shown>>> {
  const earlier = openOf(change.name) as OpenChange<Result, Seen> | undefined;
  if (earlier) return tryAgain(change, earlier);

  const { before, isMade } = change;
  const result = await sendNow(change);
  if (!result[0] || !mayHaveArrived(result[0])) return result;
  return findOut(change, result, change, { since: before, isMade: (seen) => isMade(seen, before) });
}

/** An earlier try may have made it, or may still do so. */
async function tryAgain<Result extends AnyResult, Seen, Shown>(
  change: Change<Result, Seen, Shown>,
  earlier: OpenChange<Result, Seen>,
): Promise<Outcome<Result, Shown>> {
  const { name, look, isMade, isSlow } = change;
  const { before, once, outcome, mayCome, isUnknown } = earlier;
  const isInDoubt = isUnknown || mayCome;
  // Something new, such as a case, can only come from that try. A setting that merely differs may have been changed
  // elsewhere, so it has to be the wished one.
  const isMadeSince = (seen: Seen) => isMade(seen, before) && (once || isMade(seen));
  const lookingBack: Looking<Seen> = { look, isMade: isMadeSince };

  let sight = await lookOnce(lookingBack);
  if (sight.outcome === "notThere" && once && isSlow && mayCome) sight = await lookUntil(lookingBack);
  if (sight.outcome === "made") return made(change, sight.seen, before);
  const isUnseen = sight.outcome === "unknown";
  if (isUnseen && once && isInDoubt) return outcome;

  const result = await sendNow(change);
  const [failure] = result;
  if (!failure) return result;
  if (isNotSent(failure)) return isUnseen && isUnknown ? outcome : result;
  if (mayHaveArrived(failure)) {
    // What may be sent again counts from what this press has seen.
    const since = once ? before : sight.seen;
    return findOut(change, result, earlier, {
      since,
      isMade(seen) {
        const isNew = isMade(seen, since);
        return isNew === false && isUnknown ? isMadeSince(seen) : isNew;
      },
    });
  }

  // What an earlier try has made is refused at the next one.
  const now = await lookOnce(lookingBack);
  if (now.outcome === "made") return made(change, now.seen, before);
  if (now.outcome === "unknown" && isInDoubt) return outcome;
  if (!once) forget(name);
  return result;
}

async function sendNow<Result extends AnyResult>({
  name,
  send,
}: Pick<Change<Result, never, never>, "name" | "send">): Promise<Result> {
  const result = await send();
  if (!result[0]) settle(name);
  return result;
}

/** After a lost answer. Kept before the looks, so that another wish that is confirmed meanwhile ends it. */
async function findOut<Result extends AnyResult, Seen, Shown>(
  change: Change<Result, Seen, Shown>,
  result: Result,
  { before, once, mayCome = false }: Partial<OpenChange<Result, Seen>>,
  { since, isMade }: { since?: Seen; isMade: Looking<Seen>["isMade"] },
): Promise<Outcome<Result, Shown>> {
  const { name, look, isSlow } = change;
  const [failure] = result;
  const isSettled = hasEnded(failure);
  const open = { before, once, outcome: result, mayCome: mayCome || !isSettled, isUnknown: true };
  keepOpen(name, open);
  if (dropConfirmed(name.thing)) return result;

  const { outcome, seen } = await lookUntil({ look, isMade }, { isSettled });
  if (outcome === "made") return made(change, seen as Seen, since);
  if (outcome === "unknown" || (isSlow && !isSettled)) return result;
  open.isUnknown = false;
  return [new NotMade(failure), undefined];
}

async function sendAndKeep<Result extends AnyResult, Seen, Shown = Seen>(
  change: Change<Result, Seen, Shown>,
): Promise<Outcome<Result, NoInfer<Shown>>> {
  // What a customer has changed is never laid over the next one's answers.
  const result = await duringSession(attempt(change));
  const { name, isMade, before, kept, renew } = change;
  const [failure] = result;
  if (!failure && kept)
    void keepConfirmed<Seen>({ thing: name.thing, isMade: (seen) => isMade(seen, before), ...kept });
  // It may still be made, or another phone was faster.
  if (failure && (mayHaveArrived(failure) || refusalKind(failure) === "hasChanged")) void renew?.();
  return result;
}

function made<Result, Seen, Shown>(
  { name, answerOf }: Change<Result, Seen, Shown>,
  seen: Seen,
  before?: Seen,
): ServiceResult<Shown, never> {
  settle(name);
  return [undefined, answerOf ? answerOf(seen, before) : (seen as unknown as Shown)];
}

/**
 * Sends a change, and looks before anybody speaks if its answer was lost. A change that was made is a success with what
 * was seen; of one that was not, `NotMade` says so. Where nobody can tell, `mayHaveArrived` is true of the failure.
 * Until the outcome is known, each further try of the same name begins with a look, so that nothing is made twice and
 * no refusal hides that an earlier try has done it. A call whose name is under way sends nothing, and gets its outcome.
 */
export const sendOrLook = oneAtATime(sendAndKeep, ({ name }) =>
  JSON.stringify([name.thing, name.wish]),
) as typeof sendAndKeep;
