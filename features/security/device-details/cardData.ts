import type { FormResponse, Impression, ImpressionClick, LinkClick } from "@quarvel/core/analytics";
import type { SecurityScoreType } from "@quarvel/core/types";
import type { RingmoatSettingsTexts } from "@quarvel/features/security/call-blocking";
import type {
  CardAction,
  RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
} from "@quarvel/features/security/names";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";

export interface CarouselDevice {
  imageUrl?: string;
  nickname?: { label?: string; accessibilityLabel?: string };
  accountNumber?: string;
  /** As it is shown; the raw one names the line. */
  lineNumber?: string;
  rawLineNumber: string;
  analytics?: Impression & { slotOrder?: number };
}

export interface DetailsOverviewData {
  title?: string;
  devices?: CarouselDevice[];
}

/** `handoffUrl` is an app's scheme or store page, or, to upgrade, a page of the site. */
export interface ActionOfCard {
  type?: CardAction;
  text?: string;
  data?: { handoffUrl?: string };
}

/** A card with one thing to do. */
export interface ActionCardData {
  title?: string;
  subtitle?: string;
  action?: ActionOfCard;
  analytics?: { impressionClick?: ImpressionClick };
}

export interface MessageData extends ActionCardData {
  iconType?: string;
}

/** Leads to what would better the score. */
export interface OptInCta extends NativeFlowRequest {
  title?: string;
  analyticsLinkClick?: LinkClick;
}

export interface ScorePart {
  type: SecurityScoreType;
  title?: string;
  description?: string;
  isDone?: boolean;
}

export interface ScoreData {
  title?: string;
  subtitle?: string;
  /** Of 100. */
  score?: number;
  lineNumber?: string;
  parts?: ScorePart[];
  optInCta?: OptInCta;
}

export interface CountOfCalls {
  type: string;
  count?: number;
  text?: string;
}

/** What may happen to one kind of calls. */
export interface SettingOption {
  action: RingmoatSettingsToggleAction;
  label?: string;
  isSelected?: boolean;
}

export interface CallSetting {
  id: RingmoatSettingsToggleId;
  label?: string;
  options?: SettingOption[];
}

/** What a line is told that nobody has enrolled yet. */
interface OptedOutData {
  title?: string;
  message?: string;
  getStartedButton?: { label?: string; handoffUrl?: string };
  analytics?: { linkClick?: LinkClick };
}

export interface CallSettingsData {
  title?: string;
  subtitle?: string;
  lineNumber?: string;
  settings?: CallSetting[];
  messageTexts?: RingmoatSettingsTexts;
  analyticsData?: FormResponse;
  optedOutData?: OptedOutData;
}

export interface KindOfCalls {
  kind: "spam" | "fraud" | "sales";
  label?: string;
  count: number;
}

export interface BlockedCallsData {
  title?: string;
  subtitle?: string;
  kinds?: KindOfCalls[];
  bottom?: { label?: string; disclaimer?: string };
  lineNumber?: string;
}

/** What the full-screen details show at a time. */
export interface OverviewTabsData {
  nickname?: string;
  lineNumber?: string;
  tabs?: { id: DetailsTab; label?: string }[];
}
export type DetailsTab = "calls" | "phone";

export interface DeviceSecurityData extends ActionCardData {
  facts?: { label?: string; value?: string; isGood?: boolean }[];
}
