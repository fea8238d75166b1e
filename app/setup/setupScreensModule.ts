import { featureFlagsManager } from "@quarvel/core/flags";
import { registerScreenOptions } from "@quarvel/frame/navigation/headers/registry";
import { appNavigationManager, registerRootScreens, rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SetupFlowScreenName } from "./names";
import { findNextScreen } from "./nextScreen";
import { onboardingDispatch, registerOnboardingReducer, setOnboardingData } from "./onboardingData";
import { fetchOnboardingFlowData } from "./onboardingService";
import { getFirstTimeOnboardingFlow, getLastUncompletedScreen } from "./progress";
import { licenceScreenProps, onBoardingFlowOptionsBuilder, setupFlowStackScreensProps } from "./screens";

export class SetupScreensModule {
  /** Where the older root stack begins: the page due, without the main page flashing up before it. */
  firstScreen: string = MainStackScreenName.MAIN_PAGE;
  private wasUpdateNavigationCalled = false;

  /** Start-up waits for this before it shows anything. */
  async init(): Promise<void> {
    await this.fetchOnboardingFlowDataIfNeeded();
    this.updateNavigationIfNeeded();
    this.firstScreen = await findNextScreen(await getLastUncompletedScreen());
  }

  async fetchOnboardingFlowDataIfNeeded(): Promise<void> {
    const isEnabled = featureFlagsManager.getFeatureFlag("SVC_ACCP_ONBOARDING_FLOW_ENABLED");
    if (!(await getFirstTimeOnboardingFlow()) || !isEnabled) return;
    registerOnboardingReducer();
    const content = await fetchOnboardingFlowData();
    if (content) onboardingDispatch(setOnboardingData(content));
  }

  updateNavigationIfNeeded(): void {
    if (this.wasUpdateNavigationCalled) return;
    this.wasUpdateNavigationCalled = true;
    registerScreenOptions({ [SetupFlowScreenName.ONBOARDING_FLOW]: onBoardingFlowOptionsBuilder });
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_NAVIGATION_PACKAGE_SUPPORT")) updateNavigation();
    else registerRootScreens(...setupFlowStackScreensProps, licenceScreenProps);
  }
}

export const setupScreensModule = new SetupScreensModule();

/** For the newer root stack, which holds its screens itself. */
export function updateNavigation(): void {
  appNavigationManager.rootStackManager?.addScreens(...setupFlowStackScreensProps, licenceScreenProps);
}

/** Puts the page that is due in the place of the launch screen. */
export async function navigateToSetupScreens(): Promise<void> {
  rootNavigation.replace(await findNextScreen(await getLastUncompletedScreen()));
}
