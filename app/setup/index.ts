export { isSMBUser } from "./isSMBUser";
export { SetupFlowScreenName } from "./names";
export { findNextScreen, goToNextScreen } from "./nextScreen";
export { fetchDoorsData } from "./onboardingService";
export { navigateToSetupScreens, setupScreensModule } from "./setupScreensModule";
