/*
 * Fetches the onboarding and the doors data from the back end. A failed request or an empty answer
 * is logged and becomes null, so callers check for null instead of catching. The onboarding's
 * panels are then matched with the phone's permissions and the stored user id before the answer is
 * handed on.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { PanelIdName } from "@quarvel/core/types";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { loginStorage } from "@quarvel/frame/login/module";
import {
  checkLocationPermissions,
  checkNotificationPermissionStatus,
} from "@quarvel/frame/prompts/permissions";
import type { OnboardingFlowData, OnboardingPanel } from "./onboardingData";

const ANSWER_WITHIN_MS = 8 * TimeInMs.SECOND;

/** The onboarding with the panels that fit this phone and customer; null without any content. */
export async function fetchOnboardingFlowData(): Promise<OnboardingFlowData | null> {
  try {
    const [error, answer] = await until(
      network.sendRequest<OnboardingFlowData | undefined>(
        appConfig.brenlowBaseUrl,
        API_ROUTES.ONBOARDING_FLOW.url,
        // The launch picture stays up until this is answered.
        { timeout: ANSWER_WITHIN_MS, retryCount: 0, outlivesSession: true },
      ),
    );
    // The missing payload decides, not the error, so an answer without content ends here too.
    const payload = answer?.payload;
    if (!payload) {
      logger.info(`Error occurred while getting onboarding data: ${getErrorMessage(error)}`);
      return null;
    }
    // A payload without data throws here, and the catch below turns that into null as well.
    const panels = await filterPanels(payload.data.panels);
    logger.debug("Final Panels after Permission Checks:", panels);
    return { ...payload, data: { ...payload.data, panels } };
  } catch (error) {
    logger.info("Error occurred while fetching onboarding data", error);
    return null;
  }
}

/**
 * Each of the three checks rules out one panel of a pair; panels outside the pairs stay, in the
 * server's order. With location granted, push not granted and a stored user id, the
 * location-disabled, push-enabled and plain sign-in panels go, while their counterparts may stay.
 */
async function filterPanels(panels: OnboardingPanel[]): Promise<OnboardingPanel[]> {
  const isLocationGranted = await checkLocationPermissions();
  // Whatever is not "granted" counts as not granted, a question never answered included.
  const isPushGranted = (await checkNotificationPermissionStatus()).status === "granted";
  const isKnownCustomer = Boolean(await loginStorage.getUserId());
  const unfit: PanelIdName[] = [
    isLocationGranted
      ? PanelIdName.ONBOARDING_LOCATION_DISABLED_PANEL
      : PanelIdName.ONBOARDING_LOCATION_ENABLED_PANEL,
    isPushGranted ? PanelIdName.ONBOARDING_PUSH_DISABLED_PANEL : PanelIdName.ONBOARDING_PUSH_ENABLED_PANEL,
    isKnownCustomer ? PanelIdName.ONBOARDING_SIGN_IN_PANEL : PanelIdName.ONBOARDING_SILENT_SIGN_IN_PANEL,
  ];
  return panels.filter(({ panelId }) => !unfit.includes(panelId));
}

/**
 * The payload is passed on unchecked, hence the unknown type: callers must test its shape
 * themselves.
 */
export async function fetchDoorsData(): Promise<unknown> {
  try {
    const [error, answer] = await until(
      network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.DOORS_PAGES.url, { outlivesSession: true }),
    );
    if (answer?.payload) return answer.payload;
    logger.info(`Error occured while getting doors data: ${getErrorMessage(error)}`);
  } catch (error) {
    logger.info("Error occurred while fetching doors data", error);
  }
  return null;
}
