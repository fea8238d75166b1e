import { useReadAloud } from "./device";
import { usePrevious } from "./lifecycle";

/** Reads what has come or changed since the last drawing. Who opens a conversation hears its newest entry alone. */
export function useReadNews<Entry>(
  entries: readonly Entry[],
  idOf: (entry: Entry) => string,
  wordsOf: (entry: Entry) => string | undefined,
): void {
  const before = new Map(usePrevious(entries)?.map((entry) => [idOf(entry), wordsOf(entry)]));
  const goesOn = entries.some((entry) => before.has(idOf(entry)));
  const news = goesOn
    ? entries.filter((entry) => wordsOf(entry) !== before.get(idOf(entry)))
    : entries.slice(-1);
  const newest = news.at(-1);
  // An agent may ask "Are you there?" twice.
  useReadAloud(news.flatMap((entry) => wordsOf(entry) || []).join(" "), newest && idOf(newest));
}
