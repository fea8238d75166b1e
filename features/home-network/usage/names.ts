import type { NetworkUsageTagType, UsageDateRange } from "@quarvel/features/home-network/usage-data";

export const NetworkUsageScreenName = {
  GATEWAY: "NetworkUsageRg",
  DEVICE: "NetworkUsageDevice",
  /** The older page, of the gateway and of a device alike. */
  DETAILS: "NetworkUsageDetailsPage",
} as const;

export interface UsagePageParams {
  /** Without it, the home that the customer has chosen. */
  ban?: string;
  macId?: string;
  usageType?: NetworkUsageTagType;
  selectedRange?: UsageDateRange;
  /** The screen that opened the page. */
  sourceName?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    NetworkUsageRg: (UsagePageParams & { showLast7Days?: boolean }) | undefined;
    NetworkUsageDevice: UsagePageParams | undefined;
    NetworkUsageDetailsPage: UsagePageParams | undefined;
  }
}
