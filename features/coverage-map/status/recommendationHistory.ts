/*
 * Keeps what the customer did with recommendation cards as one array in local storage.
 */
import { storage } from "@quarvel/core/storage";
import { isDateOlderThan, TimeInMs } from "@quarvel/core/utils/pure";
import { customerKey } from "../customerKey";
import type { RecommendationActivity } from "../records";

const storageKey = () => customerKey("NETWORK_MAP_RECOMMENDATION_HISTORY");
const HALF_YEAR = 183 * TimeInMs.DAY;

export async function fetchRecommendationHistoryFromLocalStorage(): Promise<RecommendationActivity[]> {
  const history = await storage.get(storageKey());
  // Anything stored that is not an array counts as an empty history.
  return Array.isArray(history) ? history : [];
}

export async function addRecommendationHistoryToLocalStorage(entry: RecommendationActivity): Promise<void> {
  const history = await fetchRecommendationHistoryFromLocalStorage();
  // Old entries go only when a new one is written, so a read can still return some older than 183
  // days.
  const kept = history.filter(({ timestamp }) => !isDateOlderThan(timestamp, HALF_YEAR));
  await storage.set(storageKey(), [...kept, entry]);
}
