/*
 * Sends the plan section's link presses to analytics and holds the names and virtual addresses
 * that such reports carry. Ordinary links go through `sendLinkClick`, while opening a plan feature
 * has its own sender that works out the destination from the feature's text.
 */
import { AnalyticsManager, LinkPosition, type PageLoad } from "@quarvel/core/analytics";
import { urlRegex } from "@quarvel/core/utils/pure";
import { getLinkClickParams, type LinkReport } from "@quarvel/features/wireless/hub-parts";
import { cleanContent, type PlanFeatureRecord } from "./plan";

export const PlanSectionLinkNames = {
  changePlan: "change Plan",
  cancelService: "cancel service",
  costDetails: "see cost details",
  planDetails: "see plan details",
  callService: "call customer service",
} as const;

export const PLAN_DETAILS_URL = "/myquarvelapp/virtual/devicehub/plandetails/modal";
export const COST_DETAILS_URL = "/myquarvelapp/virtual/accountoverview/devicehub/costdetails/modal";
export const DEVICE_HUB_URL = "/myquarvelapp/virtual/accountoverview/devicehub";

/**
 * `report` is spread first, so the name, destination and position set here win over the same
 * fields in it.
 */
export function sendLinkClick(linkName: string, linkDestinationUrl: string, report?: LinkReport): void {
  AnalyticsManager.sendRNLinkClick(
    getLinkClickParams({ ...report, linkName, linkDestinationUrl, linkPosition: LinkPosition.BODY }),
  );
}

export const costDetailsPageLoad: PageLoad = {
  friendlyPageName: "Device Hub Cost Details Modal",
  locationUrl: COST_DETAILS_URL,
  pageFunction: "Account Management",
  lineOfBusiness: "Wireless",
  flowCode: "NA",
};

/**
 * The destination is what `urlRegex` finds in the cleaned description, joined by commas, or ""
 * when the description is missing or has no match.
 */
export function sendPlanFeatureLinkClick({ title, description }: PlanFeatureRecord): void {
  AnalyticsManager.sendRNLinkClick({
    linkName: `Expand_${title}`,
    linkDestinationUrl: cleanContent(description).match(urlRegex)?.join(",") ?? "",
    linkPosition: LinkPosition.BODY,
    optionalData: {},
  });
}
