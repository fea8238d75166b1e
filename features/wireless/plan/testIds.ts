/*
 * Collects the test ids of the plan's views, so that components and tests can share one source.
 * Some are built by helpers and some are plain strings.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const devicePlanDetailsCardTestIds = {
  container: getGeneratedTestID("DevicePlanDetailsCardTestId", "DevicePlanDetailsCard", "container"),
  list: getGeneratedTestID("DevicePlanDetailsCardTestId", "DevicePlanDetailsCard", "list"),
};
export const devicePlanDetailsListItemTestIds = {
  container: getGeneratedTestID("DevicePlanDetailsListItemTestId", "DevicePlanDetailsListItem", "container"),
};
/**
 * The card uses container, PlanName and list as they are. PlanCta and PlanHighlight are prefixes,
 * to which convertPlanDetailsToListData adds the row's index.
 */
export const devicePlanOverviewCardTestIds = createIdsMap(
  ["container", "PlanCta", "PlanHighlight", "PlanName", "list"],
  "DevicePlanOverviewCard",
);
export const quarvelWirelessLogoTestId = "QuarvelWirelessLogo";
export const legalTextTestId = "LegalText";
/**
 * The same on every call to action; the view around the button has the id that tells the rows
 * apart.
 */
export const planOverviewCtaButtonTestId = getGeneratedTestID("planOverviewCtaButton");
export const planHighlightItemTestId = getGeneratedTestID("planHighlightItem");
export const chevronIconTestId = "chevronIcon";
export const PlanOverviewPageSkeletonTestId = "PlanOverviewPageSkeleton";
