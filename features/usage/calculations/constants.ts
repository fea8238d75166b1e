import type { UsageSize } from "@quarvel/core/utils/pure";

export const LAST_7_DAYS = 7;
export const LAST_31_DAYS = 31;
export const MILLISECONDS_PER_DAY = 86_400_000;
export const DEFAULT_FILE_SIZE: UsageSize = { size: 0, unitType: "B" };
export const UNLIMITED_ALLOCATION = "Unlimited";
export const MAX_DISPLAY_ITEMS_IN_SUMMARY = 5;

/** Stands for the whole account, beside the ids of its lines. */
export const ACCOUNT_CTN_HOUSE = "house";

/** The latest first. */
export const WIRELESS_BILL_PERIOD_KEYS = ["lastBillPeriod", "midBillPeriod", "firstBillPeriod"] as const;
export type BillPeriodKey = (typeof WIRELESS_BILL_PERIOD_KEYS)[number];

export const TimeRangeSelection = {
  DAILY: "DAILY",
  /** The seven whole days before today. */
  WEEKLY: "WEEKLY",
  /** The running bill period. */
  MONTHLY: "MONTHLY",
  /** The three bill periods before it. */
  BILLING_CYCLE: "BILLING_CYCLE",
} as const;
export type TimeRangeSelection = keyof typeof TimeRangeSelection;

export const WirelessUsageType = { DATA: "DATA", VOICE: "VOICE", TEXT: "TEXT", HOTSPOT: "HOTSPOT" } as const;
export type WirelessUsageType = keyof typeof WirelessUsageType;

export const UsageTabKeyEnum = { TOP: "TOP", INCOMING: "INCOMING", OUTGOING: "OUTGOING" } as const;
export type UsageTabKeyEnum = keyof typeof UsageTabKeyEnum;
