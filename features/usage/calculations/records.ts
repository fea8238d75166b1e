import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { UsageSize } from "@quarvel/core/utils/pure";

/** One bar of a graph. */
export interface UsageDataPoint {
  value: number;
  label: string;
  infoText: string;
}

/** A day's usage, or an hour's. Days are stamped at 00:00 UTC, wherever the customer is. */
export interface DailyUsageEntry {
  date?: number;
  dateTimeStamp?: number;
  /** In `unit`; without one, in bytes. */
  adjustedValue?: number | string;
  unit?: string;
  upload?: number;
  download?: number;
  id?: string;
  macId?: string;
  name?: string;
  label?: string;
  type?: string;
}

/** What every time range gives, of a line or of a home. */
export interface UsageFilterData {
  /** Oldest first. */
  dataPoints: UsageDataPoint[];
  usageTotal: UsageSize;
  prevUsageTotal?: UsageSize;
  startDate?: number;
  endDate?: number;
}

interface AccountUsageAnalytics {
  pageLoad?: PageLoad;
  dataActivityCardClick?: LinkClick;
  dateRangeModal?: {
    sourceClick?: LinkClick;
    pageLoad?: PageLoad;
    closeClick?: LinkClick;
    ctaClick?: LinkClick;
  };
  /** By the tab's `itemName`. */
  tabClicks?: Record<string, LinkClick | undefined>;
}

/** Comes with the usage answers. */
export interface UsageAnalytics {
  wirelessUsage?: { pageLoad?: PageLoad; webLinkClick?: LinkClick };
  internetUsage?: { pageLoad?: PageLoad };
  accountUsage?: AccountUsageAnalytics;
}
