/*
 * Puts together the translated texts and the links for each kind of update. common supplies what
 * both have in the same form; the second button's links are added afterwards, because there the
 * two kinds differ.
 */
import { NATIVE_DISMISS } from "@quarvel/frame/navigation/links";
import { withSpanishSegment } from "@quarvel/frame/web/address";
import { accountUrl, appStoreUrl, googlePlayUrl, helpUrl } from "./settings";
import { translate } from "./texts";

const VARIATION_ID = "54dd8d95-fb7d-3833-98c3-bb8ff8ccdcd0";

function common(kind: "forceUpgrade" | "softUpgrade") {
  // Both platforms get the same help link, whereas the main button has a store for each.
  const linkHref = withSpanishSegment(helpUrl);
  return {
    logoImageAlt: translate(`${kind}.logoImageAlt`),
    middleImageAlt: translate(`${kind}.middleImageAlt`),
    text: translate(`${kind}.text`),
    subtext: translate(`${kind}.subtext`),
    mainButtonText: translate(`${kind}.mainButtonText`),
    mainButtonHrefIos: appStoreUrl,
    mainButtonHrefAndroid: googlePlayUrl,
    secondButtonText: translate(`${kind}.secondButtonText`),
    linkText: translate(`${kind}.linkText`),
    linkHrefIos: linkHref,
    linkHrefAndroid: linkHref,
    variationID: VARIATION_ID,
    textBetweenButtons: translate(`${kind}.textBetweenButtons`),
  };
}

export function forceUpgradeTexts() {
  const website = withSpanishSegment(accountUrl);
  return { ...common("forceUpgrade"), secondButtonHrefIos: website, secondButtonHrefAndroid: website };
}

/**
 * The dismissal makes handleOpenURLExternally go back instead of opening anything.
 */
export const softUpgradeTexts = (): UpgradeTexts => ({
  ...common("softUpgrade"),
  secondButtonHrefIos: NATIVE_DISMISS,
  secondButtonHrefAndroid: NATIVE_DISMISS,
});

/**
 * Taken from the forced texts, and the soft ones are declared to match, so neither can lack a key.
 */
export type UpgradeTexts = ReturnType<typeof forceUpgradeTexts>;
