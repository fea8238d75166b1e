/*
 * Bundles small functions through which other services ask the login, the flags, the config and
 * the navigation for what they need. A member written as an arrow function looks its source up at
 * each call, so a sign-in or a change of account shows in the next answer. Members passed by
 * reference, such as isOwnSession and onRefusal, are read from the login once, when this module
 * loads. lineNumberCallback runs the other way round: it is told of an event and acts on it.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { pushModule } from "@quarvel/features/notifications/push/module";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { UserType } from "@quarvel/frame/login/types";
import { externalLink, NativeDeepLinksHandler } from "@quarvel/frame/navigation/deep-links";
import { getHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { getDeviceInFocusBan } from "@quarvel/frame/web/in-focus";
import { nativeFlowPageMap } from "./nativeFlowPageMap";

// The services below know neither the login nor each other: what they need of them is handed in here.

export const analyticsCallbacks = {
  isLoggedIn: () => loginModule.isLoggedIn(),
  getAccessId: () => loginModule.getCredentials().accessId,
  getLoggedInBan: () => loginModule.getLoggedInBan(),
  getDeviceInFocusBan,
};

export const flagCallbacks = {
  getUserId: () => loginModule.getCredentials().userId,
  getRequestBody: () => loginModule.getAccountInfo(),
};

export const networkCallbacks = {
  // Without the argument the number comes from the login's credentials; only a true value turns to
  // the line-number service.
  getCtn: (useKobrix?: boolean) => (useKobrix ? kobrixService.ctn : loginModule.getCredentials().ctn),
  // Requests go out before the live flags arrive, hence the cached value.
  getCtnType: () =>
    featureFlagsManager.getFeatureFlagCached("SVC_EXTRACT_CTN_USING_KOBRIX") ? kobrixService.ctnType : "",
  getUserId: () => loginModule.getCredentials().userId,
  getUserAccountsInfo: () => loginModule.getAccountInfo(),
  getUserProfileAccounts: () => loginModule.getUserProfileAccounts(),
  getDefaultTimeout: () => mobileConfigManager.getConfigValue("defaultTimeout"),
  getLoginState: () => loginModule.isLoggedIn(),
  isOwnSession: loginModule.isOwnSession,
  onRefusal: loginModule.sessionExpirationHandler.onRefusal,
  // An undefined, null or empty id becomes an empty string, so the caller needs no check of its
  // own.
  getQmSessionId: () => appConfig.quantumMetricSid || "",
};

/** The line-number service's word that its start is done; push registration before a login hangs on it. */
export function lineNumberCallback() {
  // The cached flag decides at the moment of the call; when it is off, no token is sent from here.
  if (!featureFlagsManager.getFeatureFlagCached("SVC_REGISTER_TOKEN_UNAUTHENTICATED")) return;
  logger.info("Registering push token unauthenticated");
  pushModule.sendTokens();
}

export const webCallbacks = {
  isLoggedIn: () => loginModule.isLoggedIn(),
  getCredentials: () => loginModule.getCredentials(),
  getLoggedInBan: () => loginModule.getLoggedInBan(),
  hasSeveralAccounts: () => (loginModule.getAccountInfo()?.accounts?.length ?? 0) > 1,
  hasSingleLine() {
    // Two accounts leave one in others and give false, even if each has one line. With no account
    // info the list is empty, account is undefined and the answer is false too.
    const [account, ...others] = loginModule.getAccountInfo()?.accounts ?? [];
    return others.length === 0 && account?.subscribers?.length === 1;
  },
  showAccountOverview: () => {
    // The partner operator's customers have no account overview: they stay where they are.
    const userType = loginModule.getAccountInfo()?.userType?.toLowerCase();
    // Missing account info or a missing type counts as not being the partner's, so such a customer
    // is taken to HOME.
    if (userType !== UserType.RIVEVUR) rootNavigation.navigate(NavigationTabs.HOME);
  },
  isDeeplinkUrl: (url: string) => externalLink.isDeeplinkUrl(url),
  handleDeepLink: (url: string) => externalLink.handleUrl(url),
  tryNewHandler: (url: string) => externalLink.tryNewHandler(url),
  validateNativeDeepLink: (url: string) => NativeDeepLinksHandler.validateNativeDeepLink(url),
  getHeaderHeight,
};

export const nativeFlowCallbacks = {
  nativeFlowPageMap,
  onRootNavigation: (screenName: string, params?: object) => {
    // An empty name is ignored. Any other is first translated from the server's naming to a screen
    // of the app, while params pass through unchanged.
    if (screenName) rootNavigation.navigate(screenFromServer(screenName), params);
  },
};
