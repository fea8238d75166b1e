/*
 * Brings usage amounts of different units to bytes, so that they can be summed, compared and
 * sorted, and turns the results back into texts. An entry goes through `amountOf` and `bytesOf` to
 * a plain number, and `pointOf` makes a bar of such a number, which keeps its raw bytes beside the
 * readable text. The helpers hold no state.
 */
import { convertToBytes, formatFileSize, type UsageSize } from "@quarvel/core/utils/pure";
import type { DailyUsageEntry, UsageDataPoint } from "./records";

export const sumOf = <Item>(items: readonly Item[], amountOf: (item: Item) => number) =>
  items.reduce((sum, item) => sum + amountOf(item), 0);

/** Some answers send their numbers as texts. */
export const amountOf = ({ adjustedValue }: DailyUsageEntry) => Number(adjustedValue) || 0;

/**
 * An entry with an unreadable amount counts as 0 bytes.
 */
export const bytesOf = (entry: DailyUsageEntry) =>
  convertToBytes({ size: amountOf(entry), unitType: entry.unit ?? "B" });

/** "1.5 GB" */
export const sizeText = ({ size, unitType }: UsageSize) => `${size} ${unitType}`;

/** "1.5GB", as the bars of the hotspot carry it. */
export function shortSizeText(bytes: number): string {
  const { size, unitType } = formatFileSize(bytes);
  return `${size}${unitType}`;
}

export const dataPointInfoText = (bytes: number) => sizeText(formatFileSize(bytes));

export const pointOf = (bytes: number, label: string): UsageDataPoint => ({
  value: bytes,
  label,
  infoText: dataPointInfoText(bytes),
});

const inBytes = (amount: number | UsageSize) =>
  typeof amount === "number" ? amount : convertToBytes(amount);

/** In whole percent; after nothing there is no change to tell. */
export function getPercentageChange<Amount extends number | UsageSize>(
  previous: Amount | undefined,
  current: Amount,
): number {
  // A missing amount counts as 0, which the next line answers with 0 instead of dividing by it.
  // From 200 to 300 it is (300 - 200) / 200, so 50.
  const before = inBytes(previous ?? 0);
  return before === 0 ? 0 : Math.round(((inBytes(current) - before) / before) * 100);
}

/** In whole percent, at most 100. */
export function getUsagePercentage(used: UsageSize, overall: UsageSize): number {
  const all = convertToBytes(overall);
  return all > 0 ? Math.min(100, Math.round((convertToBytes(used) / all) * 100)) : 0;
}

export const largestFirst = (one: { total: UsageSize }, other: { total: UsageSize }) =>
  convertToBytes(other.total) - convertToBytes(one.total);

/**
 * Sorts a copy, so the caller's array keeps its order. Names are compared only where the sizes are
 * equal and `largestFirst` gives 0.
 */
export const sortBySizeThenName = <Group extends { total: UsageSize; groupName: string }>(groups: Group[]) =>
  [...groups].sort((one, other) => largestFirst(one, other) || one.groupName.localeCompare(other.groupName));
