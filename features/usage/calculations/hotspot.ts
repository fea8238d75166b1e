/*
 * Measures how much of its hotspot allowance each line has used. `prepareHotspotProgressBar` adds
 * up the records by line, asks `getHotSpotAllowanceByTimeRange` for the limit in the chosen range,
 * and lets `hotspotPercent` turn the two into the bar's fill. The allowance passes between them as
 * text.
 */
import { formatFileSize } from "@quarvel/core/utils/pure";
import { type LineNames, lineNameOf } from "./callsAndTexts";
import { TimeRangeSelection, UNLIMITED_ALLOCATION, WIRELESS_BILL_PERIOD_KEYS } from "./constants";
import { getUsagePercentage, shortSizeText, sumOf } from "./sizes";
import type { HotspotAllowances } from "./wirelessAnswer";
import type { LineUsagePoint } from "./wirelessDays";

type Allocations = Record<string, HotspotAllowances | undefined>;

export interface HotspotProgressItem {
  deviceName: string;
  percent: number;
  maxText: string;
  hotspotUsageInBytes: number;
}

/** Gigabytes, or `UNLIMITED_ALLOCATION`; nothing for a line without a hotspot. */
export function getHotSpotAllowanceByTimeRange(
  allocations: Allocations,
  range: TimeRangeSelection,
  lineId: string,
): string | undefined {
  const line = allocations[lineId];
  // Every range but the past bills is held against the running period's allowance.
  if (range !== TimeRangeSelection.BILLING_CYCLE)
    return line?.current?.status ? (line.current.alloc ?? UNLIMITED_ALLOCATION) : undefined;

  const periods = WIRELESS_BILL_PERIOD_KEYS.map((period) => line?.[period]);
  if (!periods.some((period) => period?.status)) return undefined;
  // One period without an amount, or absent from the answer, makes the whole sum unlimited, so
  // this test has to come before the addition.
  if (periods.some((period) => !period?.alloc)) return UNLIMITED_ALLOCATION;
  // Amounts of "5", "5" and "15" give "25", one limit for all three bills together.
  return String(sumOf(periods, (period) => Number(period?.alloc)));
}

/** How full a line's bar is. Without a limit it is measured against a terabyte. */
export function hotspotPercent(bytes: number, allowance: string | undefined): number {
  // A line without a hotspot has no limit to divide by, so its bar stays empty.
  if (!allowance) return 0;
  const limit =
    allowance === UNLIMITED_ALLOCATION
      ? { size: 1, unitType: "TB" }
      : { size: Number(allowance), unitType: "GB" };
  return getUsagePercentage(formatFileSize(bytes), limit);
}

/** One bar for each line that has records, the busiest first. */
export function prepareHotspotProgressBar(
  records: LineUsagePoint[],
  range: TimeRangeSelection,
  names: LineNames,
  allocations: Allocations,
): HotspotProgressItem[] {
  // Lines come from the records alone: one with an allowance but no records gets no bar.
  const bytesByLine = new Map<string, number>();
  for (const { phoneNumber, value } of records)
    bytesByLine.set(phoneNumber, (bytesByLine.get(phoneNumber) ?? 0) + value);

  // Over the past bills an unlimited line shows no text.
  const unlimitedText = range === TimeRangeSelection.BILLING_CYCLE ? "" : UNLIMITED_ALLOCATION;
  return [...bytesByLine]
    .map(([lineId, bytes]) => {
      const allowance = getHotSpotAllowanceByTimeRange(allocations, range, lineId);
      return {
        deviceName: lineNameOf(names, lineId),
        percent: hotspotPercent(bytes, allowance),
        maxText: allowance === UNLIMITED_ALLOCATION ? unlimitedText : shortSizeText(bytes),
        hotspotUsageInBytes: bytes,
      };
    })
    .sort((one, other) => other.hotspotUsageInBytes - one.hotspotUsageInBytes);
}
