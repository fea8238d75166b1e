import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import type { OutageArea } from "@quarvel/features/support/outage-area";
import type { MapPoint } from "@quarvel/platform/map";
import { text } from "./texts";

interface OutageLink {
  label?: string;
  analytics?: LinkClick;
}

/** A way to stay online meanwhile. */
export interface WayCard {
  title?: string;
  description?: string;
  linkDetails?: OutageLink;
}

type IBCardVariant = "offer" | "covered" | "noCellWifi" | "activated" | "disabled";

export interface OutageStep {
  title: string;
  description?: string;
  isDone?: boolean;
}

export interface DetailRow {
  icon: string;
  detailTitle: string;
  detailDescription: string;
}

/** One answer serves the details screen and the map view. */
export interface OutageDetails {
  /** False once the service is back. */
  isOutage?: boolean;
  statusLabel?: string;
  title?: string;
  description?: string;
  lastUpdated?: string;
  outageArea?: OutageArea;
  /** Where the home is. */
  userLocation?: MapPoint;
  timeReported?: { header: string; value: string };
  reason?: { header: string; description: string };
  additionalDetails?: DetailRow[];
  steps?: OutageStep[];
  ibCard?: Partial<Record<IBCardVariant, { title: string; description: string; linkData?: OutageLink }>>;
  techApptCard?: {
    title?: string;
    description?: string;
    /** `nativeFlowID` names a screen. */
    linkDetails?: OutageLink & { nativeFlowID?: string };
  };
  offerCard?: WayCard;
  hotspotCard?: WayCard;
  pageLoad?: PageLoad;
}

/** What is said of the outage itself, or of its end. */
export function headlineOf({ isOutage, title, description }: OutageDetails) {
  const label = labelsOver(text, isOutage === false ? "outage.over" : "outage.inArea", {
    title,
    description,
  });
  return { title: label("title"), description: label("description") };
}

interface Phone {
  isEnrolled: boolean;
  isActivated: boolean;
  /** An `InternetBackupState`. */
  backupState: string;
}

export function ibCardVariant({ isEnrolled, isActivated, backupState }: Phone): IBCardVariant {
  if (!isEnrolled) return "offer";
  if (backupState === "NO_GATEWAY") return "covered";
  if (backupState === "NO_MOBILE" || backupState === "NO_WIFI") return "noCellWifi";
  return isActivated ? "activated" : "disabled";
}
