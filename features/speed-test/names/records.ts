import type { Impression, LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { RelayType } from "./statuses";

/** What a card outside the speed test's own screens shows of it. */
export interface SpeedTestEntryCardData {
  heading?: string;
  description?: string;
  /** In megabits a second. */
  recentTest?: { downloadSpeed?: number; uploadSpeed?: number; date: string };
  /** Without it the card has no button. */
  cta?: { label: string; analytics?: { linkClick?: LinkClick } };
  analytics?: { impressionView?: Impression };
}

export interface WirelessSpeedTestCardData {
  /** It may hold its heading alone. */
  card?: SpeedTestEntryCardData;
}

interface PastTest {
  id: string;
  /** Megabits a second, such as "312.4" or "1,024.5 Mbps"; absent when that direction was not measured. */
  downloadSpeedFormatted?: string;
  uploadSpeedFormatted?: string;
  /** In milliseconds. */
  latency: number;
  /** The gateway, or the device that measured. */
  deviceName: string;
}

export interface HomeHistoryEntry extends PastTest {
  /** ISO 8601. */
  timestamp: string;
  /** The carrier ran it, not the customer. */
  isNetworkRun?: boolean;
}

export interface WirelessHistoryEntry extends PastTest {
  /** Milliseconds since 1970. */
  dateTimeStamp: number;
  /** The carrier or the Wi-Fi network that was measured. */
  accessPoint?: string;
}

export interface HistoryTab<Entry> {
  label?: string;
  /** Newest first. */
  data: Entry[];
  analytics?: { linkClick?: LinkClick };
}

export interface HistoryAnalytics {
  historyClick?: LinkClick;
  calendarDoneClick?: LinkClick;
  calendarShowAllTimeClick?: LinkClick;
  pageLoad?: { data?: PageLoad };
}

/** By what was tested. */
export type Histories<Entry> = Partial<Record<"internet" | "device", HistoryTab<Entry>>>;

export interface CardAndHistory<Entry> {
  card?: SpeedTestEntryCardData;
  /** Absent before the first test. */
  history?: Histories<Entry>;
  analytics?: HistoryAnalytics;
}

/** The past tests may come as a bare list, and the lists of both sides beside it. */
export type CardAndHistoryAnswer<Entry> = Omit<CardAndHistory<Entry>, "history"> &
  Histories<Entry> & { history?: Histories<Entry> | Entry[] };

export type InternetCardAndHistory = CardAndHistory<HomeHistoryEntry>;
export type WirelessCardAndHistory = CardAndHistory<WirelessHistoryEntry>;

/** What the tests need to know of an account. */
export interface SpeedTestMetaData {
  gatewayName?: string;
  plan?: { name: string; downloadMbps: number };
  cityState?: string;
  customerServiceNumber?: string;
}

/** A test of the phone, as it is saved. Speeds are kilobits a second. */
export interface DeviceTestRecord {
  ban: string;
  ctn?: string;
  /** It belongs into the wireless history, not the home's. */
  isWireless: boolean;
  downloadSpeed: number;
  uploadSpeed: number;
  /** Milliseconds; unknown when the engine fell silent before its result. */
  latency?: number;
  deviceName: string;
  deviceType?: string;
  macAddress?: string;
  accessPoint?: string;
  rgSpeedTestId?: string;
}

export interface ShownSpeed {
  label: string;
  /** Kilobits a second. */
  speed: number;
  /** In the result's `units`. */
  speedFormatted: string;
}

export interface TestedDevice {
  deviceName: string;
  download: ShownSpeed;
  upload: ShownSpeed;
  /** Milliseconds. */
  ping?: number;
  /** Percent. */
  loss?: number;
  units: string;
  /** The gateway's test, to which the phone's belongs. */
  rgSpeedTestId?: string;
}

export interface LocationAndNetworkStatus {
  lat?: number;
  long?: number;
  /** The Wi-Fi network's name, or the carrier's. */
  accessPoint?: string;
  connectionType?: string;
}

export interface SpeedTestResultParams {
  /** Absent when the gateway alone was tested. */
  device?: TestedDevice & { macAddress?: string };
  gateway?: TestedDevice;
  ban?: string;
  relayType: RelayType;
  locationAndNetworkStatus: LocationAndNetworkStatus;
}

/** What can be done above a speed, which is a whole number of kilobits a second. */
export interface SpeedUseCase {
  threshold: string;
  messages: string[];
}

/** A next step after a result: one of the app's own actions, else a link. */
export interface ActionStep {
  label: string;
  actionType?: string;
  url?: string;
}
