import { storage } from "@quarvel/core/storage";
import { loginStorage } from "@quarvel/frame/login/module";
import { useEffect, useState } from "react";

export interface CardVisibilityOptions {
  cardId?: string;
  /** In how many sessions the card may show. */
  displayCount?: number;
  uniqueId?: string;
}

// A launch is one session, however often the card is drawn in it.
const countedKeys = new Set<string>();

export function useCardVisibility(options: CardVisibilityOptions): boolean {
  const { cardId, displayCount = Number.POSITIVE_INFINITY, uniqueId } = options;
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    let isWanted = true;
    mayShow({ cardId, displayCount, uniqueId }).then((isAllowed) => {
      if (isWanted) setIsVisible(isAllowed);
    });
    return () => {
      isWanted = false;
    };
  }, [cardId, displayCount, uniqueId]);

  return isVisible;
}

async function mayShow({ cardId, displayCount = 0, uniqueId }: CardVisibilityOptions): Promise<boolean> {
  if (!cardId) return true;
  const key = `${cardId}${uniqueId ? `_${uniqueId}` : ""}_displayedCount`;
  const isNewSession = await loginStorage.isNewSession();
  let count = await storage.getNumber(key, 0);
  if (isNewSession && !countedKeys.has(key)) {
    countedKeys.add(key);
    count += 1;
    storage.set(key, count);
  }
  return count <= displayCount;
}
