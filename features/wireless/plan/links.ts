/*
 * Makes the two link handlers that open the plan stack, one for each of its screens. A handler
 * accepts just the URL it was made for; when the URL is missing or another one, it writes to the
 * log and opens nothing.
 */
import { logger } from "@quarvel/core/logger";
import { DevicePlanOverviewScreens, type LineParams } from "@quarvel/features/wireless/names";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

const { DEVICE_PLAN_OVERVIEW_STACK, DEVICE_PLAN_OVERVIEW_MAIN_SCREEN, DEVICE_PLAN_DETAILS_SCREEN } =
  DevicePlanOverviewScreens;

type PlanScreen = typeof DEVICE_PLAN_OVERVIEW_MAIN_SCREEN | typeof DEVICE_PLAN_DETAILS_SCREEN;

/**
 * The first call fixes the module name, URL and screen, the second handles a link. pageParams sit
 * beside `screen` and so reach the stack's own route, from which DevicePlanOverviewStackScreen
 * takes the line. Placed under `params`, they would go to the inner screen instead.
 */
const opener =
  (moduleName: string, ownUrl: string, screen: PlanScreen) =>
  ({ url, pageParams }: LinkDescriptor): void => {
    if (!url) logger.debug("No URL provided, not redirecting anywhere.");
    else if (url !== ownUrl) logger.warn(`${moduleName}:: Attempt to navigate to unsupported URL: ${url}`);
    else
      rootNavigation.navigate(DEVICE_PLAN_OVERVIEW_STACK, { screen, pageParams: pageParams as LineParams });
  };

export const openPlanOverview = opener(
  "DevicePlanOverviewModule",
  NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE,
  DEVICE_PLAN_OVERVIEW_MAIN_SCREEN,
);

export const openPlanDetails = opener(
  "DevicePlanDetailsModule",
  NativeUrl.DEVICE_PLAN_DETAILS_PAGE,
  DEVICE_PLAN_DETAILS_SCREEN,
);
