/*
 * Holds the card's built-in labels and links, over which labelsOf lays whatever else it is given.
 * The footer's text ends in a space because the link's text follows it directly.
 */
import { prodUrl } from "@quarvel/core/config";
import { appStoreUrl, googlePlayUrl, helpUrl, logoDarkUrl, logoLightUrl, siteName } from "./settings";

/** Said when the server cannot say it, in English whatever the phone's language. */
export const FALLBACK_LABELS = {
  title: "App update required",
  description: "Upgrade to the new Quarvel app. Smarter, easier, and with more features you’ll love.",
  primaryButtonText: "Update now",
  primaryButtonIosUrl: appStoreUrl,
  primaryButtonAndroidUrl: googlePlayUrl,
  secondaryButtonText: `Go to ${siteName}`,
  secondaryButtonUrl: prodUrl,
  footerText: "Having trouble updating your app? ",
  footerLinkText: "Get help",
  footerLinkUrl: helpUrl,
  logoImageAccessibility: "myQuarvel app",
  logoImageLightModeUrl: logoLightUrl,
  logoImageDarkModeUrl: logoDarkUrl,
};

/**
 * Derived from the object, so a new label there also becomes a prop of the card.
 */
export type ForceUpgradeLabels = typeof FALLBACK_LABELS;
