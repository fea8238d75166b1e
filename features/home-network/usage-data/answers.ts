import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

// What the back end says of a home's usage. Any field of a record may be missing.

/** An hour or a day, of the whole home or of one device. */
export interface UsageRecord {
  /** The start of an hour; local noon of a day. */
  dateTimeStamp?: number;
  /** Of a day: its calendar date at 00:00 UTC. */
  date?: number;
  /** Of `adjustedValue`, `downloadValue` and `uploadValue`; bytes when missing. */
  unit?: string;
  adjustedValue?: number;
  downloadValue?: number;
  uploadValue?: number;
  /** The same three in bytes, not rounded. */
  actualValue?: number;
  downloadBytes?: number;
  uploadBytes?: number;
  /** Such as "4.2 GB". */
  downloadData?: string;
  uploadData?: string;
  macId?: string;
  /** The device's name. */
  label?: string;
  type?: string;
}

/** Each bucket: the time of an hour or a day → the records of the devices that used something in it. */
export type UsageBucketList = Record<string, UsageRecord[]>[];

/** By the group's name. `id` is a MAC address. */
export type UsageDeviceGroups = Record<string, { list: { id: string }[]; groupIcon?: string }>;

interface DateSheetAnalytics {
  linkClick?: LinkClick;
  closeDrawer?: LinkClick;
  closeX?: LinkClick;
}

export interface DataUsageAnalytics {
  internetLander?: { pageLoad?: { data?: PageLoad }; backClick?: LinkClick };
  internetUsageDetails?: Partial<
    Record<"showLast24Hours" | "showLast7Days" | "showLast31Days" | "showBillingCycle", LinkClick>
  >;
  /** The sheet of days, on the gateway's page and on a device's. */
  modalUsageDate?: DateSheetAnalytics;
  modalConnectedDate?: DateSheetAnalytics;
}

export interface HourlyInternetUsage {
  /** Today so far. */
  totalUsageValues?: { dailyUsageData?: { totalValue: number; unit: string } };
  dataUsage?: {
    /** The home's hours of today, oldest first. */
    dailyUsageData?: UsageRecord[];
    /** Today, one record for each device. */
    devicesDailyUsageData?: UsageRecord[];
    /** The home's last seven days, ending today. */
    weeklyUsageData?: UsageRecord[];
    /** The days that were asked for, newest first: the running hour stands in front. */
    hourlyPerDeviceUsageData?: UsageBucketList;
    /** As many whole days, oldest first, ending yesterday. */
    dailyPerDeviceUsageData?: UsageBucketList;
  };
  deviceGroups?: UsageDeviceGroups;
  dataUsageAnalytics?: DataUsageAnalytics;
}

export interface InternetUsageDay {
  /** The calendar date at 00:00 UTC. */
  date: number;
  /** Local noon. */
  dateTimeStamp?: number;
  /** Of the three amounts: "B" for the home. */
  unit?: string;
  adjustedValue?: number;
  download?: number;
  upload?: number;
  /** A device's days carry these; `id` is its MAC address. */
  id?: string;
  name?: string;
  type?: string;
}

/** The 31 whole days before today, oldest first. Days without usage may be left out. */
export interface Last31DaysInternetUsage {
  graph?: { byHouse?: InternetUsageDay[]; byDevice?: Record<string, InternetUsageDay[]> };
  deviceGroups?: UsageDeviceGroups;
  /** The first day of the running bill cycle, at 00:00 UTC. */
  currentStartDate?: number;
  analytics?: Record<string, unknown>;
}

export interface BillingUsageData {
  /**
   * Oldest first; the running cycle stands last and counts up to yesterday.
   * `timestamp` is a cycle's first day at 00:00 UTC; `label` "Mar 5 - Apr 4".
   */
  billingCycleData?: { value: number; label?: string; timestamp: number }[];
  unit?: string;
  /** The running cycle in words. */
  billingRange?: string;
}

/** An answer as the queries hand it out. */
export type ForAccount<Answer> = Answer & { accountNumber: string; statusCode?: number };
