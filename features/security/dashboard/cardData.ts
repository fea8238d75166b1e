import type { LinkClick } from "@quarvel/core/analytics";
import type { LockData } from "@quarvel/features/security/account-lock";

/** What the entry card's record says beside its words. */
export interface EntrypointDetails {
  isFullyProtected?: boolean;
  isLocked?: boolean;
}

export interface DayOfCalls {
  label: string;
  calls?: number | string;
  /** On the same day a week before. */
  comparedCalls?: number | string;
  /** For screen readers. */
  spokenText?: string;
}

export interface OverviewGraphData {
  title?: string;
  subtitle?: string;
  days?: DayOfCalls[];
  callsLabel?: string;
  comparedLabel?: string;
}

/** A phone on the overview. */
export interface DeviceData {
  lineNumber?: string;
  nickname?: string;
  imageUrl?: string;
  status?: string;
  iconType?: string;
  linkClick?: LinkClick;
}

export interface SpamAlertData {
  label?: string;
}

export interface LockOverviewData {
  title?: string;
  description?: string;
  lockData?: LockData;
  linkClick?: LinkClick;
}
