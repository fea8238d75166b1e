import { logger } from "@quarvel/core/logger";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/**
 * What follows when a home cannot be shown. It is the main page itself, so that the way there would lead nowhere and
 * only close what lies over it.
 */
export function handleFeedError(_redirectToMainPage: () => void): void {
  logger.error(`The page of ${rootNavigation.getCurrentRouteName()} could not be loaded`);
}
