import type { LinkClick } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask } from "@quarvel/core/network";

/** The words around the toggles. */
export interface NotificationSettingsPage {
  /** Its link is where the e-mail and SMS card leads: a path on the site. */
  pushNotificationTitle?: { title?: string; link?: string };
  emailAndSMSSettings?: { title?: string; analytics?: { linkClick?: LinkClick } };
  accountTitle?: string;
}

export async function getNotificationSettingsPage(): Promise<NotificationSettingsPage | undefined> {
  const [error, page] = await ask<NotificationSettingsPage>(API_ROUTES.GENERAL.notificationSettings);
  if (error) logger.error(`Failed to load notification settings page ${error.message}`);
  return page;
}
