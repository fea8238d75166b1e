import { storage } from "@quarvel/core/storage";
import { loginStorage } from "@quarvel/frame/login/module";

export interface CardVisibilityOptions {
  cardId?: string;
  /** In how many sessions the card may show. */
  displayCount?: number;
  uniqueId?: string;
}

/** Counts the sessions in which cards have shown. A launch is one session, however often a card is drawn in it. */
export function createDisplayCounter() {
  const countedKeys = new Set<string>();

  return {
    async mayShow({ cardId, displayCount, uniqueId }: CardVisibilityOptions): Promise<boolean> {
      if (!cardId) return true;
      const key = `${cardId}${uniqueId ? `_${uniqueId}` : ""}_displayedCount`;
      const isNewSession = await loginStorage.isNewSession();
      let count = await storage.getNumber(key, 0);
      if (isNewSession && !countedKeys.has(key)) {
        countedKeys.add(key);
        count += 1;
        storage.set(key, count);
      }
      return displayCount === undefined || count <= displayCount;
    },
  };
}
