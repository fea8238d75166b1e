import { featureFlagsManager } from "@quarvel/core/flags";
import { getCurrentLanguage, getDeviceLanguageCode } from "@quarvel/core/i18n";
import { isTablet } from "@quarvel/platform/device";
import { analyticsModule } from "./analyticsModule";
import type { EventRecord, OptionalData, PageLoad } from "./types";
import { focusBan } from "./vocabulary/fields";

export function buildPageLoadObject(page: PageLoad): EventRecord {
  const { friendlyPageName, locationUrl, pageFunction, flowCode, lineOfBusiness, optionalData = {} } = page;
  const deviceLanguage = getDeviceLanguageCode();
  return {
    evtDetails: {
      "page.pageInfo.friendlyPageName": friendlyPageName,
      "page.location.url": locationUrl,
      "page.category.applicationName": "Service Mobile (Native)",
      "page.category.pageFunction": pageFunction,
      "page.category.pageOwnership": "Consumer",
      "page.pageInfo.flowCode": flowCode,
      "page.pageInfo.lineOfBusiness": lineOfBusiness,
      "page.location._addressBarFullURL": `/native${locationUrl ?? ""}`,
      "page.pageInfo.language": getCurrentLanguage().toUpperCase(),
      "page.pageInfo.viewedUIExperience": isTablet() ? "Tablet" : "Smartphone",
      "page.pageInfo.responsiveWebDesignFlag": "1",
      "user.tech.language": deviceLanguage === "EN" ? "EN_US" : deviceLanguage,
      ...(featureFlagsManager.getFeatureFlag("SVC_ANALYTICS_SEND_FIREBASE_APP_INSTANCE_ID") && {
        firebaseAppInstanceId: analyticsModule.firebaseAppInstanceId,
      }),
    },
    optionalData: addDeviceInFocus(optionalData),
  };
}

/** Names the account that the page is about, unless the page did so itself. */
function addDeviceInFocus(optionalData: OptionalData): OptionalData {
  const { analyticsConfig } = analyticsModule;
  if (optionalData[focusBan] || !analyticsConfig) return optionalData;
  const ban =
    analyticsConfig.getDeviceInFocusBan() ||
    (featureFlagsManager.getFeatureFlag("SVC_MAS_MORVASK_SEND_SINGLE_BAN") &&
      analyticsConfig.getLoggedInBan());
  return ban ? { ...optionalData, [focusBan]: ban } : { ...optionalData };
}
