import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { Help } from "@quarvel/features/internet/page";

// What the server says on the backup pages of both generations.

export interface Titled {
  title?: string;
  description?: string;
}

export interface Cta {
  label?: string;
  analytics?: { linkClick?: LinkClick };
}

export interface FaqItem {
  question?: string;
  /** HTML. */
  answer?: string;
  /** "both", or the one platform that it is for. */
  faqType?: string;
}

export interface FaqContent {
  title?: string;
  cta?: Cta;
  items?: FaqItem[];
}

export interface BackupAgreement {
  title?: string;
  /** HTML. */
  content: string;
}

export interface MarketingCard extends Titled {
  imageUrl?: string;
  imageAlt?: string;
  testID?: string;
}

/** The control that turns backup on, be it a swipe or a button. */
export interface ActivationCta {
  label?: string;
  analytics?: { swipeClick?: LinkClick; swipeSubmit?: { data?: FormResponse } };
}

export interface ActivationContent {
  header?: Titled;
  content?: { title?: string; cta?: Cta; activationCard?: Titled };
  footer?: Titled & { checkboxLabel?: string; ctas?: [terms: Cta, swipe: ActivationCta] };
  permissionsErrorToast?: { message?: string; cta?: Cta };
  pageNavigations?: { cancel?: { text?: string; analytics?: { linkClick?: LinkClick } } };
  faq?: FaqContent;
  analytics?: { pageLoad?: PageLoad };
}

export interface BackupOffer {
  header?: Titled & { imageUrl?: string };
  marketingCards?: MarketingCard[];
  setup?: { title?: string; details?: Titled[] };
  faq?: FaqContent;
  footer?: { agreementLabel?: string; enableCta?: ActivationCta; getStartedCta?: Cta };
  activation?: ActivationContent;
  analytics?: { pageLoad?: PageLoad };
}

export type IBConfirmationIcons = "EXCLAMATION_TRIANGLE" | "MOBILE_TOWER" | "GEAR" | "BATTERY_CHARGING";

export interface UpNextItem {
  icon?: IBConfirmationIcons;
  label?: string;
  description?: string;
  destination?: "settings" | "faq";
  /** It is shown only in this state of the backup. */
  onlyWhen?: string;
}

export interface ActivationConfirmation {
  header?: Titled;
  upNext?: { title?: string; items?: UpNextItem[] };
  help?: Help;
  doneLabel?: string;
  analytics?: { pageLoad?: PageLoad };
}

export interface BackupDevice {
  /** Its line; with "_myQuarvel" behind it when it was enrolled in this app. */
  device: string;
  name?: string;
  imageUrl?: string;
  /** Whether the home may use it: its switch is on. */
  isActiveDevice?: boolean;
  status?: string;
}

export interface BackupSettings {
  /** Whether backup was ever set up for this home. The phone's own enrolment may be for another. */
  isSetUp?: boolean;
  isOutage?: boolean;
  rgImageUrl?: string;
  /** The active one first. */
  backupDevices?: BackupDevice[];
  outage?: {
    connected?: { outageAllSet?: string; gatewayConnected?: string };
    notConnected?: { outageStayConnected?: string; gatewayNotConnected?: string };
    tryingToConnect?: { outageStayConnected?: string; gatewayTryingToConnect?: string };
  };
  operational?: { outageAllSet?: string; coveredOutage?: string; gatewayBackupReady?: string };
  switchedOff?: { title?: string; badgeText?: string };
  alertMap?: { ensureCarrierAndWifiBackup?: string; settingsCta?: Cta };
  /** Of the older page. */
  header?: Titled & { permissionsCTALabel?: string };
  devicesHeader?: { title?: string; subtitle?: string; note?: string };
  deviceInHand?: { cta?: Cta; onStatus?: string; offStatus?: string };
  switchModal?: Titled & { switchLabel?: string };
  invite?: {
    title?: string;
    message?: string;
    nativeDeeplink?: string;
    analytics?: { linkClick?: LinkClick };
  };
  faq?: FaqContent;
  analytics?: { pageLoad?: PageLoad };
}

/** This phone's mobile data in the running bill period. */
export interface BackupUsage extends Titled {
  total?: string;
  backupPercentage?: number;
  backupLabel?: string;
  otherLabel?: string;
}
