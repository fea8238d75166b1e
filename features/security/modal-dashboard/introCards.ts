import { storage } from "@quarvel/core/storage";

/** How often a card has introduced something on this phone. */
export const getIntroCardShownTimes = (key: string): Promise<number> => storage.getNumber(key, 0);

export function setIntroCardShownTimes(key: string, count: number): void {
  void storage.set(key, count);
}
