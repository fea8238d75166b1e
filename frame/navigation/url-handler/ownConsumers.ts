/*
 * Pairs native URLs with the functions that serve them. Some lead to a screen of the app, others
 * to the web view, the host or the phone's settings. The list can name functions that stand below
 * it because function declarations are hoisted.
 */
import { AppConfig, DeviceConfig, settings } from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { logger } from "@quarvel/core/logger";
import { extractDomainFromUrl, getUrlParams } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs, WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import { openSettingsPopup } from "@quarvel/frame/prompts/permissions";
import { RedirectionType } from "@quarvel/frame/web/types";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { isAndroid, isIos } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { openAppSettings, sendIntent } from "@quarvel/platform/links";

/** The native URLs that belong to no feature. */
export const ownConsumers: [NativeUrl, (link: LinkDescriptor) => unknown][] = [
  [NativeUrl.APP_MAIN_DEVICE_SETTINGS, openDeviceSettings],
  [NativeUrl.APP_FEEDBACK, openFeedbackSurvey],
  [NativeUrl.APP_SETTINGS, () => openSettingsPopup()],
  [NativeUrl.PROFILE, openProfile],
  [NativeUrl.STORE_VISIT, openStoreVisit],
  [NativeUrl.WIRELESS_PLAN_DETAILS_PAGE, openWirelessDetails],
  [NativeUrl.WIRELESS_DEVICE_DETAILS_PAGE, openWirelessDetails],
  // A signed-in customer's home tab is the overview of their accounts.
  [NativeUrl.ACCOUNT_OVERVIEW, () => rootNavigation.navigate(NavigationTabs.HOME)],
];

/** Apple lets no app open more than its own page there. */
function openDeviceSettings() {
  // Whatever is not Android takes the second way, browsers included.
  return isAndroid ? sendIntent("android.settings.SETTINGS") : openAppSettings();
}

function openFeedbackSurvey() {
  const os = isIos ? "iOS" : isAndroid ? "Android" : "Web";
  // On iOS 17 with app version 9.1 this reads "iOS 17|9.1|myQuarvel RN More Nav Pg".
  const source = `${os} ${DeviceConfig.getOsVersion()}|${AppConfig.getAppVersion()}|myQuarvel RN More Nav Pg`;
  const survey = settings.feedbackSurveyUrl[isCurrentLanguageSpanish() ? "es" : "en"];
  // The survey address must already have a query, since the source is joined on with "&".
  // `encodeURI` turns spaces into "%20" and "|" into "%7C" but leaves "&" and "#" alone, so the
  // source must contain neither.
  const url = `${survey}&custom_var=${encodeURI(source)}`;
  return webNavigation.navigateToWebView({ link: { type: LinkType.STATIC_URL, url } });
}

/**
 * This link names an action and carries no address.
 */
function openProfile() {
  return webNavigation.navigateToWebView({
    link: { type: LinkType.ACTION, action: "profileoverview", redirectionType: RedirectionType.BRENLOW },
  });
}

function openStoreVisit() {
  logger.info("launchVisitStoreFlow");
  host.general.launchVisitStoreFlow();
}

function openWirelessDetails({ url }: LinkDescriptor) {
  // The address both decides the page and carries its parameters, so without one there is nothing
  // to open.
  if (!url) return logger.debug("No url, not redirecting anywhere.");
  // Both wireless URLs arrive here and are told apart by their domain part; anything but the
  // device one opens the plan page.
  const isDevice = extractDomainFromUrl(url) === extractDomainFromUrl(NativeUrl.WIRELESS_DEVICE_DETAILS_PAGE);
  // Navigates to the stack and, through `screen`, on to the page inside it, which receives the
  // address's parameters as its own.
  rootNavigation.navigate(WirelessDevicePlanDetailsScreens.WIRELESS_PLAN_DETAILS_STACK, {
    screen: isDevice
      ? WirelessDevicePlanDetailsScreens.WIRELESS_DEVICE_DETAILS_PAGE
      : WirelessDevicePlanDetailsScreens.WIRELESS_PLAN_DETAILS_PAGE,
    params: getUrlParams(url),
  });
}
