import type { PageLoad } from "@quarvel/core/analytics";
import type { MapPoint } from "@quarvel/platform/map";

export interface DeviceLocation {
  /** Only the first counts; a device that is not shared, or has not been found, has none. The radius is in metres. */
  geometry?: { coordinate?: Partial<MapPoint>; confidenceRadius?: number }[];
  properties: {
    ctn: string;
    /** The phone that runs the app. */
    isCurrentDevice?: boolean;
    /** Without it, a device with a place is shared. */
    isShared?: boolean;
    isSuspended?: boolean;
    lineNickname?: string;
    deviceName?: string;
    imageUrl?: string;
    /** `false` for tablets and watches. */
    takesCalls?: boolean;
    address?: string;
    /** Milliseconds since 1970. */
    locatedAt?: number;
    /** 0 to 100. */
    batteryLevel?: number;
    isCharging?: boolean;
  };
}

export interface LocationMetadata {
  isAccountConsent?: boolean;
  /** The customer has home internet and no line. */
  isInternetAccount?: boolean;
  serviceAddress?: { formattedAddress?: string };
  /** Of the service address, when the server knows it. */
  coordinate?: Partial<MapPoint>;
}

export type LocationLabels = Partial<
  Record<
    | "internetLocationDescription"
    | "setupRealTimeTracking"
    | "enableLocationSharing"
    | "locationSettingsInfo"
    | "locationSettingsBody"
    | "thisDevice"
    | "chooseDevices"
    | "selectedDevicesInfo"
    | "modalUnsavedChangesClose",
    string
  >
>;

export interface TovrinPromo {
  title?: string;
  description?: string;
  ctaLabel?: string;
  ctaAction?: { actionType?: string; appStoreUrl?: string; deepLink?: string };
}

export type LocationPage =
  | "activityLander"
  | "consentIntroductionPage"
  | "consentChooseDevicesPage"
  | "expandedLocationPage"
  | "locationSettingsPage"
  | "unsavedChangesModal";

/** The card's data, and the answer to loading and to saving. */
export interface LocationAnswer {
  devices?: DeviceLocation[];
  metadata: LocationMetadata;
  labels?: LocationLabels;
  promo?: TovrinPromo;
  pages?: Partial<Record<LocationPage, PageLoad>>;
}

/** The lines that share their location from now on. None ends the account's consent. */
export interface LocationChoice {
  ctns: string[];
}
