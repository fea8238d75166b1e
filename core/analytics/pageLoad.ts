import { featureFlagsManager } from "@quarvel/core/flags";
import { getCurrentLanguage, getDeviceLanguageCode } from "@quarvel/core/i18n";
import { isTablet } from "@quarvel/platform/device";
import { analyticsModule } from "./analyticsModule";
import type { EventRecord, OptionalData, PageLoad } from "./types";
import { focusBan } from "./vocabulary/fields";

const FULL_ADDRESS = "page.location._addressBarFullURL";

export function buildPageLoadObject(page: PageLoad): EventRecord {
  const { friendlyPageName, locationUrl, pageFunction, flowCode, lineOfBusiness, optionalData } = page;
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
      [FULL_ADDRESS]: `/native${locationUrl ?? ""}`,
      "page.pageInfo.language": getCurrentLanguage().toUpperCase(),
      "page.pageInfo.viewedUIExperience": isTablet() ? "Tablet" : "Smartphone",
      "page.pageInfo.responsiveWebDesignFlag": "1",
      "user.tech.language": deviceLanguage === "EN" ? "EN_US" : deviceLanguage,
      ...(featureFlagsManager.getFeatureFlag("SVC_ANALYTICS_SEND_FIREBASE_APP_INSTANCE_ID") && {
        firebaseAppInstanceId: analyticsModule.firebaseAppInstanceId,
      }),
    },
    optionalData: addDeviceInFocus(withReportableAddress(optionalData ?? {})),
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

/** A page that was opened by a link from outside reports that link. */
function withReportableAddress(optionalData: OptionalData): OptionalData {
  const link = optionalData[FULL_ADDRESS];
  return typeof link === "string" ? { ...optionalData, [FULL_ADDRESS]: withoutSecrets(link) } : optionalData;
}

const SECRET_NAME = /token|nonce|session|passw|passcode|secret|jwt|otp|queryparams|[?&#]code$/i;

/** Campaign parameters stay. Values that could sign somebody in go, and so does the query of an address in a value. */
function withoutSecrets(url: string): string {
  // Sign-ins answer behind a "#", and an address in a link may be encoded twice.
  return url.replace(/([?&#][^=?&#]*)=([^&#]*)/g, (_pair, name: string, value: string) =>
    SECRET_NAME.test(name) ? `${name}=` : `${name}=${value.replace(/(\?|%(25)*3f).*/i, "")}`,
  );
}
