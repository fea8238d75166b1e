/*
 * Holds the English words of the disclaimer; the privacy address is put together from the
 * configured site when the module loads.
 */
import { settings } from "@quarvel/core/config";

export const en = {
  eulaDisclaimer: {
    disclaimerText: "By continuing, you agree to our ",
    eulaLinkText: "license agreement",
    textBetweenLinks: " and ",
    privacyLinkText: "privacy policy",
    privacyLinkHref: `${settings.siteUrl}/legal/privacy`,
    eulaLinkHint: "Opens license agreement",
    privacyLinkHint: "Opens privacy policy",
  },
};
