import { Space } from "@quarvel/ui/design-system/tokens";

const MAX_DIGITS = 2;
const MAX_ROLL_AMOUNT = 10 ** MAX_DIGITS - 1;
const MAX_BADGE_DISPLAY = `+${MAX_ROLL_AMOUNT}`;

/** The height of one number, in points. */
export const BADGE_NUMBER_HEIGHT = Space.md + 2;

// The count rolls through a window of five numbers and comes to rest in the middle.
const WINDOW_SIZE = 5;
const CENTER_INDEX = 2;

export const displayCount = (count: number) =>
  count > MAX_ROLL_AMOUNT ? MAX_BADGE_DISPLAY : String(Math.max(0, Math.trunc(count)));

/** The numbers above and below the count, top to bottom. */
export const rollWindow = (count: number) =>
  Array.from({ length: WINDOW_SIZE }, (_, index) => {
    const number = Math.min(count, MAX_ROLL_AMOUNT + 1) + index - CENTER_INDEX;
    return number < 0 ? "" : displayCount(number);
  });

export const ROLL_END = -CENTER_INDEX * BADGE_NUMBER_HEIGHT;

/** Where the window stands when a change begins: on the old count, or as near to it as the window goes. */
export function rollStart(from: number, to: number): number {
  const steps = Math.max(-CENTER_INDEX, Math.min(CENTER_INDEX, to - from));
  return ROLL_END + steps * BADGE_NUMBER_HEIGHT;
}
