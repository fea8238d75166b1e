import type { LinkClick } from "@quarvel/core/analytics";
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";

/** The words around the toggles. */
export interface NotificationSettingsPage {
  /** Its link is where the e-mail and SMS card leads: a path on the site. */
  pushNotificationTitle?: { title?: string; link?: string };
  emailAndSMSSettings?: { title?: string; analytics?: { linkClick?: LinkClick } };
  accountTitle?: string;
}

export async function getNotificationSettingsPage(): Promise<NotificationSettingsPage | undefined> {
  const [error, answer] = await until(
    network.sendRequest<NotificationSettingsPage>(
      appConfig.brenlowBaseUrl,
      API_ROUTES.GENERAL.notificationSettings,
    ),
  );
  if (error) logger.error(`Failed to load notification settings page ${getErrorMessage(error)}`);
  return answer?.payload;
}
