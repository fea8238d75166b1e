import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

export const ReasonCodeId = { VACATION: "Vacation", MILITARY: "Military", DISASTER: "Disaster" } as const;
export type ReasonCodeId = (typeof ReasonCodeId)[keyof typeof ReasonCodeId];

export interface Reason {
  id: ReasonCodeId;
  title?: string;
  description?: string;
  /** With `false` an agent has to set it up. */
  isSelfService?: boolean;
}

/** All that there are, if the list names none. */
const EVERY_REASON: Reason[] = Object.values(ReasonCodeId).map((id) => ({ id }));

export const reasonsOf = (list: ReasonCodeList | undefined): Reason[] =>
  list?.reasons?.length ? list.reasons : EVERY_REASON;

export interface ContactPage {
  headerText?: string;
  subTitle?: string;
}

export interface OverduePage extends ContactPage {
  /** HTML; "[[balanceQuantity]]" stands for the amount. */
  overdueAmountSubtitle?: string;
  totalPastDueAmount?: number | string;
}

export interface SuspensionLimits {
  /** Days from today. */
  latestStart: number;
  minDays: number;
  maxDays: number;
}

export interface ReasonCodeList {
  reasons?: Reason[];
  limits?: SuspensionLimits;
  labels?: { suspendFlowModalTitle?: string; subTitle?: string; datesTitle?: string; datesSubTitle?: string };
  overdue?: OverduePage;
  nonSelfService?: ContactPage;
  refused?: ContactPage;
  phoneNumber?: string;
  analytics?: { pageLoad?: PageLoad; contactSupportPageLoadAnalytics?: PageLoad };
}

export interface AccountBalance {
  /** Without it nothing is due. */
  totalPastDueAmount?: number | string;
}

export interface SuspensionEligibility {
  suspendRestoreEligibility: boolean;
  suspensionFee?: number;
  title?: string;
  subTitle?: string;
  information?: string;
  closingText?: string;
  terms?: { title?: string; paragraphs?: string[] };
  agreementText?: string;
  analytics?: {
    pageLoad?: PageLoad;
    termsAndConditionsLinkClickAnalytics?: LinkClick;
    termsAndConditionsPageLoadAnalytics?: PageLoad;
    submitLinkClickAnalytics?: LinkClick;
  };
}

export interface SuspensionConfirmation {
  title?: string;
  subTitle?: string;
  confirmationNumber?: string;
  furtherInformationHeading?: string;
  addToCalendarLabel?: string;
  addToCalendarTitle?: string;
  addToCalendarNotes?: string;
  notesHeading?: string;
  notes?: string;
  analytics?: { pageLoad?: PageLoad; addToCalendarLinkClickAnalytics?: LinkClick };
}

/** What travels from page to page. The days are moments in milliseconds: a route's parameters must be plain data. */
export interface SuspensionRequest {
  accountNumber: string;
  reasonCode: ReasonCodeId;
  requestedDate: number;
  autoRestoreDate: number;
  fee?: number;
}

/** Only the first placeholder takes the amount, which the server has written already. */
export const overdueHtml = ({ overdueAmountSubtitle = "", totalPastDueAmount }: OverduePage) =>
  overdueAmountSubtitle.replace("[[balanceQuantity]]", () => `$${totalPastDueAmount}`);
