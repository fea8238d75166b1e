import { isEmpty } from "@quarvel/core/utils/pure";

export const calculateDataUsedByAllDevices = (amounts?: readonly number[]): number =>
  (amounts ?? []).reduce((sum, amount) => sum + amount, 0);

/** The share as a percent text. Something in the third value says that the bar is full whatever the numbers. */
export function calculateIndividualUsageBarWidth(used: number, total: number, fillsBar?: unknown): string {
  const canHold = typeof fillsBar === "string" || typeof fillsBar === "object";
  if (canHold && !isEmpty(fillsBar)) return "100%";
  if (total === 0) return "0%";
  return `${(used / total) * 100}%`;
}
