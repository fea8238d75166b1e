import type { Device } from "@quarvel/features/home-network/names";
import type { NetworkUsageTagType, UsageDateRange } from "@quarvel/features/home-network/usage-data";

export interface DevicePageParams {
  macId?: string;
  ban?: string;
  /** What the usage page showed from which the device was opened. */
  selectedDateRangeValue?: UsageDateRange;
  show31DaysData?: boolean;
  usageType?: NetworkUsageTagType;
  sourceName?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    internetDeviceDetails: DevicePageParams;
    /** For a device on the Wi-Fi a line is chosen, for a line a device. */
    internetWirelessDeviceAssociation: { device?: Device };
  }
}
