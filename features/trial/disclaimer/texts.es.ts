/*
 * Holds the Spanish words of the disclaimer, typed as the English ones so that a missing key does
 * not compile. The privacy address has the Spanish path between the site and the page.
 */
import { settings } from "@quarvel/core/config";
import { SPANISH_PATH } from "@quarvel/frame/web/address";
import type { en } from "./texts.en";

export const es: typeof en = {
  eulaDisclaimer: {
    disclaimerText: "Al continuar, aceptas nuestro ",
    eulaLinkText: "acuerdo de licencia",
    textBetweenLinks: " y nuestra ",
    privacyLinkText: "política de privacidad",
    privacyLinkHref: `${settings.siteUrl}${SPANISH_PATH}/legal/privacy`,
    eulaLinkHint: "Abre el acuerdo de licencia",
    privacyLinkHint: "Abre la política de privacidad",
  },
};
