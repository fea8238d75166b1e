/**
 * Holds the English words for both kinds of update, with three shared entries spread into each.
 * upgradeTexts.ts asks for them by paths such as "softUpgrade.subtext", so renaming a key means
 * changing it there too.
 */
const links = {
  linkText: "Having trouble updating?",
  logoImageAlt: "Quarvel",
  middleImageAlt: "A phone that downloads an update",
};

export const en = {
  forceUpgrade: {
    ...links,
    text: "It's time to update myQuarvel",
    subtext: "This version no longer works with our service. The new one keeps your account safe.",
    mainButtonText: "Update now",
    textBetweenButtons: "or",
    secondButtonText: "Use our website",
  },
  softUpgrade: {
    ...links,
    text: "A new myQuarvel is here",
    subtext: "Update for the latest features and fixes.",
    mainButtonText: "Update now",
    textBetweenButtons: "or",
    secondButtonText: "Not now",
  },
};
