import { logger } from "@quarvel/core/logger";
import { useSyncExternalStore } from "react";

/** What is not there yet when the app starts. */
export type Later<Content> = {
  readonly read: () => Content | undefined;
  readonly subscribe: (onArrival: () => void) => () => void;
};

const isLater = <Content>(content: Content | Later<Content>): content is Later<Content> =>
  typeof content === "object" && content !== null && "subscribe" in content;

const neverChanges = () => () => {};

/** The content itself, or nothing until it has come. */
export function useArrived<Content>(content: Content | Later<Content>): Content | undefined {
  const [subscribe, read] = isLater(content)
    ? [content.subscribe, content.read]
    : [neverChanges, () => content];
  return useSyncExternalStore(subscribe, read);
}

/**
 * A table of pictures of which only some are at hand. The first of the others that is drawn fetches them
 * all; after a failure the next one that is drawn tries again.
 */
export function withLater<Table extends object>(
  atHand: Partial<Table>,
  fetchOthers: () => Promise<Partial<Table>>,
): Table {
  const waiting = new Set<() => void>();
  let others: Partial<Table> | undefined;
  let isFetching = false;

  async function fetchOnce() {
    if (others || isFetching) return;
    isFetching = true;
    try {
      others = await fetchOthers();
      for (const onArrival of waiting) onArrival();
    } catch {
      logger.error("Pictures could not be fetched");
    }
    isFetching = false;
  }

  const subscribe = (onArrival: () => void) => {
    waiting.add(onArrival);
    void fetchOnce();
    return () => void waiting.delete(onArrival);
  };
  const later = (name: keyof Table): Later<unknown> => ({ subscribe, read: () => others?.[name] });

  return new Proxy(atHand as Table, {
    get: (table, name) => table[name as keyof Table] ?? later(name as keyof Table),
  });
}
