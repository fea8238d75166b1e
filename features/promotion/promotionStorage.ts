import { storage } from "@quarvel/core/storage";

const getStorageKey = (promotionId: string) => `PROMOTION_MODAL_DISPLAYED_NUMBER_OF_TIMES_${promotionId}`;

/** Counts how often this device has shown each promotion, to whichever customer. */
export const promotionStorage = {
  getStorageKey,

  async increasePromotionModalDisplayedNumberOfTimes(promotionId: string, shouldSkip = false): Promise<void> {
    if (!promotionId || shouldSkip) return;
    const key = getStorageKey(promotionId);
    await storage.set(key, (await storage.getNumber(key, 0)) + 1);
  },

  /** A promotion that was never shown is below every limit. */
  async isPromotionModalDisplayedMaxNumberOfTimes(limit: number, promotionId: string): Promise<boolean> {
    const times = await storage.getNumber(getStorageKey(promotionId));
    return times !== undefined && times >= limit;
  },
};
