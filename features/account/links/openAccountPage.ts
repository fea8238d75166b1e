/*
 * Makes the handlers that open the account lander and the account settings from a link. Both come
 * from one factory; each accepts a single native URL and passes the link's page parameters on to
 * its screen.
 */
import { logger } from "@quarvel/core/logger";
import { NativeUrl } from "@quarvel/core/types";
import { AccountLanderScreens, AccountSettingsScreens } from "@quarvel/features/account/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

const opener =
  (owner: string, ownUrl: NativeUrl, screen: "accountLanderStackScreen" | "accountSettingsPage") =>
  ({ url, pageParams }: LinkDescriptor) => {
    if (!url) return logger.debug("No URL provided, not redirecting anywhere.");
    // The lander's handler, given the settings URL, logs a warning and leaves the customer where
    // they are.
    if (url !== ownUrl) return logger.warn(`${owner}:: Attempt to navigate to unsupported URL: ${url}`);
    rootNavigation.navigate(screen, { pageParams });
  };

export const openAccountLander = opener(
  "AccountLanderModule",
  NativeUrl.ACCOUNT_LANDER,
  AccountLanderScreens.ACCOUNT_LANDER_STACK_SCREEN,
);

export const openAccountSettings = opener(
  "AccountSettingsModule",
  NativeUrl.ACCOUNT_SETTINGS,
  AccountSettingsScreens.ACCOUNT_SETTINGS_PAGE,
);
