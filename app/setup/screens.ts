import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { SetupFlowScreenName } from "./names";

/** Loaded when shown: most customers pass them once. */
export const setupFlowStackScreensProps: ScreenEntry[] = [
  {
    name: SetupFlowScreenName.EULA_PAGE,
    getComponent: () => import("./pages/EulaPage").then((file) => file.EulaPage),
  },
  {
    name: SetupFlowScreenName.SPANISH_WARNING_PAGE,
    getComponent: () => import("./pages/SpanishWarningPage").then((file) => file.SpanishWarningPage),
  },
  {
    name: SetupFlowScreenName.LOCATION_PERMISSION,
    getComponent: () => import("./pages/LocationPermissionPage").then((file) => file.LocationPermissionPage),
  },
  {
    name: SetupFlowScreenName.WHATS_NEW,
    getComponent: () => import("./pages/WhatsNewPage").then((file) => file.WhatsNewPage),
  },
  {
    name: SetupFlowScreenName.NOTIFICATIONS_PERMISSION,
    getComponent: () =>
      import("./pages/NotificationsPermissionPage").then((file) => file.NotificationsPermissionPage),
  },
  {
    name: SetupFlowScreenName.ONBOARDING_FLOW,
    getComponent: () => import("../onboarding").then((room) => room.OnBoardingContainer),
  },
].map((entry) => ({ ...entry, options: { headerShown: false } }));

/** Serves every link to the licence where no nearer navigator has a page of its own for it. */
export const licenceScreenProps: ScreenEntry = {
  name: NavigationTabs.MYQUARVEL_EULA_RN_WEB_VIEW,
  getComponent: () => import("./pages/LicencePage").then((file) => file.LicencePage),
  options: { headerShown: false },
};

/** The panels fill the screen; the app's header would lie over them. */
export const onBoardingFlowOptionsBuilder = (): HeaderOptions => ({
  headerTransparent: true,
  shouldReplaceHeader: true,
});
