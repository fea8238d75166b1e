import type { Impression, ImpressionClick, LinkClick } from "@quarvel/core/analytics";
import type { CardAction } from "@quarvel/features/home-network/cards";
import type { HardwareDevice, NetworkDevice } from "@quarvel/features/home-network/names";
import type { RestartAnalytics } from "@quarvel/features/home-network/restart";
import type { SpeedTestEntryCardData } from "@quarvel/features/speed-test/names";

// What the server sends for the cards of the dashboard and of a unit's page. Any field may be missing.

export type DashboardHeaderStatus = "ONLINE" | "OFFLINE" | "SUSPENDED" | "RESTART" | "OUTAGE" | "BACKUP";

interface Clickable {
  analytics?: { linkClick?: LinkClick };
}

export interface Cta extends Clickable {
  label?: string;
}

/** A link can open the dashboard without an account: then only the server knows which home it shows. */
interface OfHome {
  ban?: string;
}

export interface HeaderDetails {
  rgState?: DashboardHeaderStatus;
  header?: string;
  rebootingHeader?: string;
  activateIBCta?: Cta;
  ibActivateHeader?: string;
  manageIBCta?: Cta;
  ibManageHeader?: string;
}

export interface DashboardHeaderData extends OfHome, HeaderDetails {
  planName?: string;
  address?: string;
  description?: string;
  imageUrl?: string;
  cta?: { label?: string; action: CardAction };
}

export interface UsageData extends Clickable {
  title?: string;
  dataUsageData?: {
    usagePercentage?: number;
    unit?: string;
    totalUsage?: number;
    recentUsagePercentage?: string;
  };
}

export interface UsageSpeedData extends OfHome {
  title?: string;
  usage?: UsageData;
  speed?: SpeedTestEntryCardData;
}

export interface HardwareData extends OfHome {
  title?: string;
  hardwareDevices?: (HardwareDevice & Clickable & { preInstall?: boolean | null })[];
  labels?: { online?: string; offline?: string; restarting?: string; preInstall?: string };
  restartCta?: Cta;
  restartAnalytics?: RestartAnalytics;
}

export interface StatusLabels {
  restartHeader?: string;
  restartDescription?: string;
  offlineHeader?: string;
  offlineDescription?: string;
  noDevicesHeader?: string;
  noDevicesDescription?: string;
}

export interface ConnectedDevicesData extends OfHome {
  title?: string;
  subtitle?: string;
  /** The gateway or extender that they would be connected to does not answer. */
  isOffline?: boolean;
  /** On a unit's own page. */
  unit?: Pick<HardwareDevice, "isRG" | "serialNo">;
  deviceList?: (Pick<NetworkDevice, "macId" | "name" | "type" | "dataUsage24h" | "dataUsageRank"> &
    Clickable)[];
  totalDailyUsage?: string;
  labels?: StatusLabels & {
    percentageData?: string;
    showAll?: string;
    showFewer?: string;
    checkAgain?: string;
  };
}

export interface BackupCardData {
  data?: OfHome & {
    eyebrow?: string;
    activationCard?: {
      title?: string;
      description?: string;
      cta?: { label?: string; analytics?: { impressionLinkClick?: ImpressionClick } };
    };
    manageCard?: { cta?: Cta };
  };
  analytics?: { data?: Impression };
}

export interface PlanData extends OfHome {
  title?: string;
  planName?: string;
  description?: string;
  rows?: {
    label: string;
    description?: string;
    iconName?: string;
    action: CardAction;
    /** Goes along to the page that the row opens, whose header reads it. */
    content?: object;
  }[];
}

export interface UnitHeaderData extends OfHome {
  unit?: HardwareDevice;
  status?: DashboardHeaderStatus;
  description?: string;
  restartCta?: Cta;
}

export interface LabelledValue {
  label?: string;
  value?: string;
}

export interface DeviceInfoData {
  title?: string;
  location?: LabelledValue & { editLabel?: string };
  details?: LabelledValue[];
  advanced?: { label?: string; details?: LabelledValue[] };
}
