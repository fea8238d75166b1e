import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { getEnumKeyByValue } from "@quarvel/core/utils/pure";
import { loginStorage } from "@quarvel/frame/login/module";
import {
  getNotificationPermissionRequestTime,
  NotificationPermissionRequestTime,
  notificationPermissionRequest,
} from "@quarvel/frame/prompts/permissions";

const { ONBOARDING, ON_1ST_LOGIN, ON_2ND_LOGIN } = NotificationPermissionRequestTime;

/** The names under which the arms of the experiment are counted. */
const FRIENDLY_NAMES = new Map<NotificationPermissionRequestTime, string>([
  [ONBOARDING, "NotificationAfterInstall"],
  [ON_1ST_LOGIN, "NotificationFirstLogin"],
  [ON_2ND_LOGIN, "NotificationSecondLogin"],
]);

/** After which successful sign-in the home page asks; the first run asks for itself. */
const LOGINS = new Map([
  [ON_1ST_LOGIN, 1],
  [ON_2ND_LOGIN, 2],
]);

const nameOf = getEnumKeyByValue(NotificationPermissionRequestTime);

export function sendNotificationPermissionABTestingAnalytics(time: NotificationPermissionRequestTime): void {
  AnalyticsManager.sendRNImpression({
    slotOrder: 0,
    componentOrder: 0,
    componentName: "",
    contentSystem: "Tamrel",
    contentFriendlyName: FRIENDLY_NAMES.get(time) ?? "",
  });
}

/** Asks whether the app may notify, at the sign-in that is due for it; nothing at any other. */
export async function requestNotificationPermissionIfNeeded() {
  try {
    const time = await getNotificationPermissionRequestTime();
    const logins = await loginStorage.getSuccessfulLoginsNumber();
    sendNotificationPermissionABTestingAnalytics(time);
    logger.info(
      `checking whether notification permission should be requested (request time = ${nameOf(time)}, number of successful logins = ${logins})`,
    );
    if (LOGINS.get(time) === logins) return await notificationPermissionRequest();
    logger.info(`not requesting notification permission (request time = ${nameOf(time)})`);
    return undefined;
  } catch (error) {
    logger.error("failed requesting notification permission", error);
    throw error;
  }
}
