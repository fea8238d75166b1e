import { storage } from "@quarvel/core/storage";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";

// How far a customer has come; survives restarts.
const LAST_UNCOMPLETED_SCREEN = "SETUP_LAST_UNCOMPLETED_SCREEN";
const IS_WHATS_NEW_SHOWN = "SETUP_IS_WHATS_NEW_SHOWN";
const IS_ONBOARDING_PENDING = "SETUP_IS_FIRST_TIME_ONBOARDING_PENDING";
const SHOW_TAKE_A_TOUR = "SETUP_SHOW_TAKE_A_TOUR";
const SHOW_TOOL_TIPS = "SETUP_SHOW_TOOL_TIP_OVERLAY";

export const getLastUncompletedScreen = () => storage.getString(LAST_UNCOMPLETED_SCREEN);
export const setLastUncompletedScreen = (name: string) => storage.set(LAST_UNCOMPLETED_SCREEN, name);

export const isWhatsNewScreenShown = () => storage.getBoolean(IS_WHATS_NEW_SHOWN, false);
export const setShowWhatsNewScreen = () => storage.set(IS_WHATS_NEW_SHOWN, true);

/** True until the onboarding has been finished once on this device. */
export const getFirstTimeOnboardingFlow = () => storage.getBoolean(IS_ONBOARDING_PENDING, true);
export const setFirstTimeOnboardingFlow = () => storage.set(IS_ONBOARDING_PENDING, false);

/** From now on the app opens at its main page, and launches wait for no panels. */
export async function finishFirstRun(): Promise<void> {
  await Promise.all([setFirstTimeOnboardingFlow(), setLastUncompletedScreen(MainStackScreenName.MAIN_PAGE)]);
}

export const setShouldShowTakeATourScreen = (isDue: boolean) => storage.set(SHOW_TAKE_A_TOUR, isDue);
export const setShouldShowToolTipOverlay = (isDue: boolean) => storage.set(SHOW_TOOL_TIPS, isDue);
