import { logger } from "@quarvel/core/logger";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** What follows when a page cannot be shown: the customer goes on from the main page, unless they are on it. */
export function handleFeedError(redirectToMainPage: () => void): void {
  logger.error(`The page of ${rootNavigation.getCurrentRouteName()} could not be loaded`);
  if (rootNavigation.canGoBack()) redirectToMainPage();
}
