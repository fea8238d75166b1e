/*
 * Chooses the trial's first screen by the status stored on the device, read anew at each call. A
 * trial that is registered but not installed goes to the start screen, and so does one whose
 * record can't be read.
 */
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { getTrialStatus, TrialStatus } from "./trialStorage";

/** To the dashboard of an installed trial, else to where one begins. */
export async function navigateToTryQuarvelEntryPoint(): Promise<void> {
  if ((await getTrialStatus()) === TrialStatus.ACTIVATED)
    return rootNavigation.navigate(SharedTabsScreensStackScreenName.TRYQUARVEL_DASHBOARD);
  const { TRYQUARVEL_STACK_NAVIGATOR, TRYQUARVEL_START_TRIAL } = TryQuarvelStackScreenName;
  rootNavigation.navigate(TRYQUARVEL_STACK_NAVIGATOR, { screen: TRYQUARVEL_START_TRIAL });
}
