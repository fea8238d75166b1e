/*
 * Turns the card's devices into carousel items and finds the one to start with. An item's id is
 * its raw line number, the same name by which `carouselService` knows the focus.
 */
import type { CarouselDevice } from "../cardData";

export interface CarouselItemData extends CarouselDevice {
  id: string;
}

/**
 * A phone without a slot counts as 0. Phones with equal slots keep the order in which they came,
 * as the sort is stable.
 */
const slotOf = ({ analytics }: CarouselDevice) => analytics?.slotOrder ?? 0;

/** The phones in the order of their slots. */
export const transformToItemData = (
  devices: readonly CarouselDevice[] | Record<string, CarouselDevice>,
): CarouselItemData[] =>
  Object.values(devices)
    .map((device) => ({
      imageUrl: device.imageUrl,
      nickname: device.nickname,
      accountNumber: device.accountNumber,
      lineNumber: device.lineNumber,
      rawLineNumber: device.rawLineNumber,
      analytics: device.analytics,
      id: device.rawLineNumber,
    }))
    .sort((a, b) => slotOf(a) - slotOf(b));

/** Where the carousel starts for a line; nowhere without phones. */
export function calcInitialIndex(items: readonly CarouselItemData[], lineNumber?: string): number;
export function calcInitialIndex(items: undefined, lineNumber: string): undefined;
export function calcInitialIndex(items: readonly CarouselItemData[] | undefined, lineNumber?: string) {
  // Without a line the answer is 0, even if `items` is undefined. An unknown line gives -1, which
  // `Math.max` lifts to the first phone.
  if (!lineNumber) return 0;
  return (
    items &&
    Math.max(
      0,
      items.findIndex(({ rawLineNumber }) => rawLineNumber === lineNumber),
    )
  );
}
