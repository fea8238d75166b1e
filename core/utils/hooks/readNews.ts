import { getAsArray } from "@quarvel/core/utils/pure";
import { useReadAloud } from "./device";
import { usePrevious } from "./lifecycle";

/** Reads what has come or changed since the last drawing. Who opens a conversation hears its newest entry alone. */
export function useReadNews<Entry>(
  entries: readonly Entry[],
  idOf: (entry: Entry) => string,
  wordsOf: (entry: Entry) => string | string[] | undefined,
): void {
  const before = new Map(usePrevious(entries)?.map((entry) => [idOf(entry), getAsArray(wordsOf(entry))]));
  const goesOn = entries.some((entry) => before.has(idOf(entry)));
  const news = (goesOn ? entries : entries.slice(-1)).flatMap((entry) => {
    const id = idOf(entry);
    const isNew = (words: string) => words && !before.get(id)?.includes(words);
    return getAsArray(wordsOf(entry))
      .filter(isNew)
      .map((words) => ({ id, words }));
  });
  // An agent may ask "Are you there?" twice.
  useReadAloud(news.map(({ words }) => words).join(" "), news.at(-1)?.id);
}
