/*
 * Turns what happens on the support screens into calls of the AnalyticsManager, for page loads,
 * link clicks and form answers. The page name is the common thread: it is sent as it stands or
 * turned into the address of a virtual page.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  LineOfBusinessValues,
  LinkPosition,
  type OptionalData,
  PageFunctionCategoryName,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";
import type { SupportCase } from "@quarvel/features/support/state";

export const CmPageName = {
  caseList: "Case List",
  caseCreation: "Create Case",
  caseDetails: "Case Details",
  activityModal: "Case Activity",
  uploadFileModal: "Case Upload File",
  feedbackReason: "Case Feedback Reason",
  feedbackComments: "Case Feedback Comments",
} as const;
/**
 * The type shares its name with the object and is the union of its values, so a page name outside
 * that list doesn't compile.
 */
export type CmPageName = (typeof CmPageName)[keyof typeof CmPageName];

export const CmCtaName = {
  sendCta: "Case_Reply_Submit",
  submitCta: "Case_Feedback_Submit",
  closeCta: "Close",
} as const;

/**
 * "Case Upload File" becomes "/myquarvelapp/virtual/caseuploadfile".
 */
const getPageUrl = (page: CmPageName) => `/myquarvelapp/virtual/${page.replaceAll(" ", "").toLowerCase()}`;

/**
 * Picks the type and the status only; the number of the case and its texts are not passed on.
 */
export const aboutCase = ({ caseType, status }: SupportCase): OptionalData => ({
  issueType: caseType,
  ticketStatus: status,
});

export function sendPageLoadAnalytics(page: CmPageName, optionalData?: OptionalData): void {
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: page,
    locationUrl: getPageUrl(page),
    pageFunction: PageFunctionCategoryName.SUPPORT,
    lineOfBusiness: LineOfBusinessValues.GENERAL,
    flowCode: FlowCodeValues.CASPERY,
    optionalData,
  });
}

/**
 * The defaults also take the place of an undefined that a caller passes on, as
 * sendLinkClickAnalytics does with a missing position.
 */
const linkTo = (page: CmPageName, linkName = "", linkPosition: LinkPosition = LinkPosition.BODY) => ({
  linkName,
  linkPosition,
  linkDestinationUrl: getPageUrl(page),
});

export function sendLinkClickAnalytics(
  linkName: string | undefined,
  page: CmPageName,
  position?: LinkPosition,
): void {
  AnalyticsManager.sendRNLinkClick(linkTo(page, linkName, position));
}

interface Outcome {
  eventCode: string;
  linkName: string | undefined;
  page: CmPageName;
  isSuccess: boolean;
  optionalData: OptionalData;
}

export function sendEventAnalytics({ eventCode, linkName, page, isSuccess, optionalData }: Outcome): void {
  // A failure is told by the code "-1" and the flag 0.
  const status = isSuccess ? SuccessfulStatusCodeAndFlag : { statusCode: "-1", successFlag: 0 };
  AnalyticsManager.sendRNFormResponse({ ...linkTo(page, linkName), ...status, eventCode, optionalData });
}
