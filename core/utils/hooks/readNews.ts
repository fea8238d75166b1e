import { useReadAloud } from "./device";
import { usePrevious } from "./lifecycle";

/** Reads all that has come since the last drawing. Who opens a conversation hears its newest entry alone. */
export function useReadNews<Entry>(
  entries: readonly Entry[],
  idOf: (entry: Entry) => string,
  wordsOf: (entry: Entry) => string | undefined,
): void {
  const before = usePrevious(entries);
  const known = new Set(before?.map(idOf));
  const news = before ? entries.filter((entry) => !known.has(idOf(entry))) : entries.slice(-1);
  const newest = news.at(-1);
  // An agent may ask "Are you there?" twice.
  useReadAloud(news.flatMap((entry) => wordsOf(entry) || []).join(" "), newest && idOf(newest));
}
