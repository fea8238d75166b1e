import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { TrialNumberData } from "./feed";
import type { HowToModalId } from "./ids";

/** What a card leads to: a native flow or an address, with a button's words where the card has one. */
export interface TrialCardLink {
  label?: string;
  nativeFlowId?: string;
  url?: string;
  analyticsLinkClick?: LinkClick;
  [field: string]: unknown;
}

export interface MainTrialCardData {
  content?: {
    /** The phone may know them too, but not after a new installation. */
    trialNumber?: string;
    expirationDate?: string;
    trialNumberData?: TrialNumberData;
    /** What the older card shares. */
    shareMyNumberData?: {
      shareText: string;
      shareTitle: string;
      shareSubtitle: string;
      analyticsLinkClick?: LinkClick;
    };
    /** Offered once the trial is over. */
    plansCta?: TrialCardLink;
  };
}

export interface UsageCardData {
  title: string;
  usedGb?: number;
  totalGb?: number;
  /** "12.4 of 100 GB" */
  usage: string;
}

export interface HowToItem {
  id: HowToModalId;
  icon: string;
  title: string;
  subtitle: string;
  steps?: string[];
  analyticsLinkClick?: LinkClick;
  analyticsPageLoad?: PageLoad;
}

export interface HowToCardData {
  title?: string;
  items?: HowToItem[];
}

/** A picture or an icon over a few words, which may end in a link. */
export interface ImageTitleItem {
  image?: string;
  icon?: string;
  title: string;
  subtitle?: string;
  linkText?: string;
}

export interface SecurityCardData {
  icon: string;
  title: string;
  subtitle: string;
  /** What its window shows, and where the link there leads. */
  data: ImageTitleItem;
  cta?: TrialCardLink;
  analyticsLinkClick?: LinkClick;
  analyticsPageLoad?: PageLoad;
  closeXAnalyticsLinkClick?: LinkClick;
  closeDrawerAnalyticsLinkClick?: LinkClick;
}

export interface BringYourOwnCardData {
  icon: string;
  title: string;
  subtitle: string;
  cta?: TrialCardLink;
}

export interface FaqCardData {
  title?: string;
  subtitle?: string;
  items?: { header: string; descriptiveText: string }[];
}

export interface TipsCardData {
  title?: string;
  items?: { icon: string; title: string; subtitle: string }[];
}

export interface InviteOthersCardData {
  icon: string;
  title: string;
  subtitle: string;
  shareText: string;
  shareTitle: string;
  shareSubtitle: string;
  analyticsLinkClick?: LinkClick;
}

export interface SeePlanCardData {
  title: string;
  image: string;
  cta: TrialCardLink;
}

export interface LicenseAgreementCardData {
  linkTitle: string;
  termLink: string;
  longLegalLinkClick?: LinkClick;
  longLegalModalPageLoad?: PageLoad;
  longLegalModalCloseXLinkClick?: LinkClick;
  longLegalModalCloseDrawerLinkClick?: LinkClick;
}
