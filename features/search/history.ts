import { isRecord } from "@quarvel/core/utils/pure";

export interface SearchItem {
  destinationUrl: string;
  label: string;
  category: string;
}

const SEARCH_HISTORY_STORAGE_KEY_PREFIX = "searchedItems_";
const MAX_HISTORY_ITEMS_STORAGE_LIMIT = 5;
export const MAX_HISTORY_ITEMS_VIEW_LIMIT = 3;

/** Each customer has a history of their own, and all guests share one. */
export const historyKeyOf = (userId: string | undefined) =>
  SEARCH_HISTORY_STORAGE_KEY_PREFIX + (userId ? `user_${userId}` : "guest");

/** The newest stands first; a page that is opened again moves there. */
export const withItem = (history: SearchItem[], item: SearchItem): SearchItem[] =>
  [item, ...history.filter(({ destinationUrl }) => destinationUrl !== item.destinationUrl)].slice(
    0,
    MAX_HISTORY_ITEMS_STORAGE_LIMIT,
  );

const isItem = (item: unknown): item is SearchItem =>
  isRecord(item) &&
  [item.destinationUrl, item.label, item.category].every((field) => typeof field === "string");

export function parseHistory(stored = "[]"): SearchItem[] {
  try {
    return (JSON.parse(stored) as unknown[]).filter(isItem);
  } catch {
    return [];
  }
}
