/*
 * Carries out what the More pages' links and buttons ask for. A link is reported and then handed
 * to the native flow handler, while settings and licence go straight to their screens. Login state
 * is read at the time of the press.
 */
import { appConfig } from "@quarvel/core/config";
import { oneAtATime } from "@quarvel/core/sending";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { LogOutReason } from "@quarvel/frame/login/types";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { sendLinkClick } from "./analytics";
import type { MoreLink } from "./moreData";
import { MoreScreenName } from "./names";

/**
 * The account number is added last and so wins over one in pageParams; without it, pageParams goes
 * on unchanged.
 */
export function linkClick(link: MoreLink): void {
  const { url, nativeFlowId, accountNumber, pageParams } = link;
  sendLinkClick(link);
  nativeFlowNavigationHandler.navigate({
    url,
    nativeFlowId,
    requiresAuth: false,
    pageParams: accountNumber ? { ...pageParams, accountNumber } : pageParams,
  });
}

export const startLogin = () => loginModule.startLoginSequence();

/** Signs out and goes straight on to the sign-in. */
export const startLogout = oneAtATime(async () => {
  // Reported before the attempt, so a sign-out that fails is counted too.
  sendLinkClick({ title: "sign out", url: "native://logout" });
  // The failure comes back as a value instead of being thrown, so the sign-in below can be
  // skipped.
  const [error] = await until(loginModule.logout(LogOutReason.LOGOUT_MORE_TAB));
  // A site with canned data would sign its customer in again at once.
  if (!error && !appConfig.usingMockEnv) await startLogin();
});

/** A guest has no settings, but options of their own. */
export function openSettings(): void {
  if (loginModule.isLoggedIn()) rootNavigation.navigate(MoreScreenName.MORE_TAB_SETTINGS);
  else rootNavigation.navigate(NavigationTabs.GUEST_OPTIONS);
}

export function openLicense(): void {
  rootNavigation.navigate(MoreScreenName.MYQUARVEL_EULA_RN_WEB_VIEW, {
    nativeFlowId: NATIVE_FLOW_ID.licenseAgreement,
    shouldHideTabBar: true,
  });
}
