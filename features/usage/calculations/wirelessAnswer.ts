import type { BillPeriodKey } from "./constants";
import type { DailyUsageEntry, UsageAnalytics } from "./records";

/** A day's data or hotspot data, one call (its minutes) or some texts (their number). */
export interface WirelessEntry extends DailyUsageEntry {
  /** Holds before `date`. */
  dateString?: string;
  direction?: string;
  partyNumber?: string;
  partyName?: string;
}

/** By line id. */
export type EntriesByLine = Record<string, WirelessEntry[] | undefined>;

export interface UsageDetails {
  /** Hotspot. */
  byDevice?: EntriesByLine;
  byDeviceVoice?: EntriesByLine;
  byDeviceText?: EntriesByLine;
}

interface HotspotAllowance {
  /** Whether the plan has a hotspot. */
  status?: boolean;
  /** Gigabytes; unlimited without it. */
  alloc?: string;
}

export type HotspotAllowances = Partial<Record<"current" | BillPeriodKey, HotspotAllowance>>;

export interface UsageLine {
  id: string;
  lineNumber?: string;
  lineNickname?: string;
  name?: string;
  hotspot?: HotspotAllowances;
}

export interface WirelessUsageAnswer {
  /** "2027-03-10" */
  currentStartDate?: string;
  /** A whole date text, which holds before it. */
  currentStartDateString?: string;
  carousel?: UsageLine[];
  /** "2027-02-10 - 2027-03-09" */
  lastBillRangeString?: string;
  midBillRangeString?: string;
  firstBillRangeString?: string;
  /** The same periods as two times in milliseconds, joined by a dash. They name the bars. */
  lastBillRange?: string;
  midBillRange?: string;
  firstBillRange?: string;
  graph?: Partial<Record<"byDevice" | BillPeriodKey, EntriesByLine>>;
  usageDetail?: UsageDetails & Partial<Record<BillPeriodKey, UsageDetails>>;
  /** The site's page with every record of the line in focus. */
  detailsUrl?: string;
  analytics?: UsageAnalytics;
}

export const getLineToNameMapping = (carousel: UsageLine[]): Record<string, string | undefined> =>
  Object.fromEntries(
    carousel.flatMap(({ lineNumber, lineNickname, name }) =>
      lineNumber ? [[lineNumber.trim(), lineNickname ?? name]] : [],
    ),
  );

export const buildHotSpotAllocationMap = (
  carousel: UsageLine[],
): Record<string, HotspotAllowances | undefined> =>
  Object.fromEntries(carousel.map(({ id, hotspot }) => [id, hotspot]));
