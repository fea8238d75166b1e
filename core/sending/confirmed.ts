import { sessionDelay, sessionValue } from "@quarvel/core/session";
import { TimeInMs } from "@quarvel/core/utils/pure";

/** A change that the back end has confirmed, and one of the answers that will show it. */
export interface Confirmed<Answer> {
  /** As in the change's name. */
  thing: string;
  /** The answer, as "home 880152046". */
  reading: string;
  /** `undefined` of an answer that doesn't tell: it shows the change, too, and nobody asks again for its sake. */
  isMade(answer: Answer): boolean | undefined;
  /** An older answer with the change in it. */
  lay(answer: Answer): Answer;
  /** Has the pages that show it ask anew. Not needed where each visit does. */
  askAgain?(): unknown;
  /** How long it counts against answers without it. */
  minutes?: number;
}

interface Kept extends Confirmed<unknown> {
  endsAt: number;
  /** The last answer was from before it, and a page may show that. */
  isMissing: boolean;
}

/** The last one comes when the two minutes are over, and brings what the back end says by itself. */
const PAUSES_S = [3, 9, 28, 81];

const kept = sessionValue<Kept[]>(() => []);

/**
 * The carrier's systems lag: after a yes they may answer for a while as before the change. Call this at the yes, before
 * anything is read again, and hand each such answer through `withConfirmed`.
 */
export async function keepConfirmed<Answer>({ minutes = 2, ...change }: Confirmed<Answer>): Promise<void> {
  const own = { ...change, endsAt: Date.now() + minutes * TimeInMs.MINUTE, isMissing: false } as Kept;
  kept.value = [...kept.value, own];
  for (const pause of PAUSES_S) {
    await sessionDelay(pause * TimeInMs.SECOND);
    if (!kept.value.includes(own)) return;
    if (own.isMissing) own.askAgain?.();
  }
}

/**
 * An answer with all that was confirmed and doesn't show in it yet. A change's own answer doesn't belong here: it would
 * end the change at once. Changes show in their order: after "pause, resume" all looks as before both.
 */
export function withConfirmed<Answer>(reading: string, answer: Answer): Answer {
  const own = kept.value.filter((one) => one.reading === reading);
  // An earlier change may count for longer, but doesn't come back once a later one is over.
  const open = own.slice(own.findLastIndex((one) => one.endsAt <= Date.now()) + 1);
  const first = open.findIndex((one) => !one.isMade(answer));
  const missing = first < 0 ? [] : open.slice(first);
  kept.value = kept.value.filter((one) => one.reading !== reading || missing.includes(one));
  for (const one of missing) one.isMissing = one.isMade(answer) === false;
  return missing.reduce((newest, one) => one.lay(newest) as Answer, answer);
}

/** Whether the last answer was from before a change: it can look like the opposite one, and tells nothing. */
export const isLagging = (thing: string): boolean =>
  kept.value.some((one) => one.thing === thing && one.isMissing && one.endsAt > Date.now());

/** After a lost answer: the looks for it must see the back end alone. Answers whether that was lagging. */
export function dropConfirmed(thing: string): boolean {
  const wasLagging = isLagging(thing);
  kept.value = kept.value.filter((one) => one.thing !== thing);
  return wasLagging;
}
