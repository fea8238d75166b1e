import { isEmpty, isRecord } from "@quarvel/core/utils/pure";

export const IndicatorType = {
  NWH_STATUS: "networkHealthStatus",
  WIFI_STATUS: "wifiStatus",
  RG_STATUS: "rgStatus",
} as const;

export const NetworkHealthIconType = {
  CELLULAR_SPEED: "cellularSpeed",
  WIFI_SPEED: "wifiSpeed",
  WIFI_SIGNAL: "wifiSignal",
  CELLULAR_SIGNAL: "cellularSignal",
  WIFI_OFF: "wifiOff",
  GATEWAY: "gateway",
  SIGNAL_STRENGTH: "signalStrength",
  MOBILE_TOWER: "MobileTower",
} as const;

type ValueOf<Table> = Table[keyof Table];

export interface RatingRequest {
  /** Megabits a second, and only what was measured on this connection. */
  downloadSpeed?: number;
  uploadSpeed?: number;
  isLocationsEnabled: boolean;
  /** "HOME_WIFI", "WIFI" for any other, or the mobile network's generation: "5G". */
  connectionType: string;
  ctn: string;
  ban: string;
  rgRebooting: boolean;
  /** In dBm; null away from the home's Wi-Fi. */
  wifiSignalStrength: number | null;
}

export interface StatusEntry {
  id: string;
  type: ValueOf<typeof IndicatorType>;
  icon: ValueOf<typeof NetworkHealthIconType>;
  metric: string;
  ratingLabel: string;
  /** From 1, poor, to 4, excellent; nothing for what was not measured. */
  level?: number;
  /** The figure behind the rating. */
  detail?: string;
}

export const HEALTH_TABS = ["cellular", "internet"] as const;
export type HealthTab = (typeof HEALTH_TABS)[number];

export interface NetworkHealthRating {
  /** The kind of connection that was rated; without it, the one that the phone is on. */
  tab?: HealthTab;
  scoreText?: string;
  scoreLabel?: string;
  connectionText?: string;
  statuses?: StatusEntry[];
  noScore?: Partial<Record<HealthTab, { displayNoScore: boolean; displayText?: string }>>;
}

/** Nothing for an answer that is no rating. The service sends null for what it does not know. */
export function readRating(answer: unknown): NetworkHealthRating | undefined {
  if (!isRecord(answer) || isEmpty(answer)) return undefined;
  const rating = answer as unknown as NetworkHealthRating;
  const statuses = Array.isArray(rating.statuses) ? rating.statuses.filter(Boolean) : [];
  return {
    ...rating,
    tab: HEALTH_TABS.find((tab) => tab === rating.tab),
    scoreText: rating.scoreText?.toString(),
    scoreLabel: rating.scoreLabel ?? undefined,
    statuses: statuses.map((status) => ({ ...status, level: status.level ?? undefined })),
  };
}

/** All the digits of a text as one number: "92%" is 92. */
export const extractNumber = (text = "") => Number(text.replace(/\D/g, ""));
