import { logger } from "@quarvel/core/logger";
import { getTrialStatus, TrialStatus } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { reportTabPress } from "./tabAnalytics";
import { TabsModule } from "./tabsModule";

const TABS_FOR_CUSTOMERS: readonly string[] = [
  NavigationTabs.SERVICES,
  NavigationTabs.SERVICES_LANDER,
  NavigationTabs.DEVICES,
  NavigationTabs.ACTIVITY_LANDER_PAGE,
  ZidaruduTabScreenName.CONTROLS,
];

/** A tab that shows a customer's own things first asks a guest to sign in, and opens when that is done. */
export async function handleTabPress(
  tabName: string | undefined,
  proceed: () => void,
  pauseResetNavigation: () => void,
): Promise<void> {
  if (tabName) reportTabPress(tabName);
  if (!needsSignIn(tabName) || (await getTrialStatus()) === TrialStatus.ACTIVATED) return proceed();

  logger.info(`handleTabPress - tab ${tabName} requires login`);
  TabsModule.setAfterLoginCallback(proceed);
  // A sign-in that is given up must leave the guest where they are.
  pauseResetNavigation();
  try {
    await loginModule.startLoginSequence();
  } catch (error) {
    logger.error("handleTabPress - the sign-in failed", error);
  } finally {
    // Whatever came of it, the attempt is over: a later sign-in must not jump to this tab.
    TabsModule.setAfterLoginCallback(undefined);
  }
}

function needsSignIn(tabName: string | undefined): boolean {
  return !loginModule.isLoggedIn() && tabName !== undefined && TABS_FOR_CUSTOMERS.includes(tabName);
}
