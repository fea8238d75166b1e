/*
 * Describes the hub's answer as the screens read it: the membership and its texts, the perks, the
 * state of the verification, the terms, and the analytics payloads that come along with them.
 * Nearly everything is optional, so each part of the hub has to cope with a gap.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { KindrelSubscriptionType } from "@quarvel/features/benefits/membership";

/**
 * Serves as the values at run time, while the type of the same name below is derived from it. A
 * status added here also needs a mark in the status details, whose table is typed to hold every
 * status.
 */
export const BenefitsVerificationStatus = {
  SUCCESS: "success",
  CANCEL: "cancel",
  PENDING: "pending",
  EXPIRED: "expired",
  ERROR: "error",
  DOC_UPLOAD: "docUpload",
} as const;
export type BenefitsVerificationStatus =
  (typeof BenefitsVerificationStatus)[keyof typeof BenefitsVerificationStatus];

/** Who answers for the member's account. */
export const FanLiabilityType = {
  INDIVIDUAL_RESPONSIBILITY_USER: "IRU",
  CORPORATE_RESPONSIBILITY_USER: "CRU",
} as const;
export type FanLiabilityType = (typeof FanLiabilityType)[keyof typeof FanLiabilityType];

/**
 * A link with its own click report. Either may come without the other.
 */
export interface HubLink {
  link?: string;
  handoffType?: string;
  adb_reporting?: { linkClick?: LinkClick };
}

export interface TermsAndConditions {
  modalTitle?: string;
  /** HTML, one paragraph each. */
  termsText?: string[];
  adb_reporting?: { pageLoad?: PageLoad };
  backButton?: { adb_reporting?: { linkClick?: LinkClick } };
}

/**
 * The texts come ready for display. From the status the app derives the icon and its colour.
 */
export interface Enrollment {
  status: BenefitsVerificationStatus;
  title: string;
  description?: string;
}

export interface BenefitsHubData {
  subscriptionType?: KindrelSubscriptionType;
  /** May be a kind that the app does not know yet. */
  appreciationType?: string;
  liabilityType?: FanLiabilityType;
  /** The programme's name. */
  title?: string;
  subHeader?: string;
  /** Sponsorship texts for the kinds of Appreciation membership. */
  labels?: Record<string, string>;
  /**
   * Shown as one line, title before value, as in "Member since March 2022", and only when both are
   * there.
   */
  memberSince?: { title?: string; value?: string };
  headerImageUrl?: string;
  iconUrl?: string;
  perks?: { title?: string; benefits?: string[] };
  accounts?: { title?: string; bansList?: string[] };
  enrollment?: Enrollment;
  /**
   * In a hub answer the label is required, while the link behind it may be missing.
   */
  button?: HubLink & { label: string };
  termsAndConditions?: TermsAndConditions;
  adb_reporting?: { pageLoad?: PageLoad };
}
