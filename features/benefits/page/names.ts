/**
 * Holds the names that registration, navigation and test ids share, and adds the page to the typed
 * list of screens.
 */
export const KindrelBenefitsPages = { KINDREL_BENEFITS_PAGE: "KINDREL_BENEFITS_PAGE" } as const;

export const KINDREL_BENEFITS_SKELETON_ID = "kindrel-benefits-lander";

export const KindrelBenefitsCardNames = {
  TOP_SECTION_IMAGE_CARD: "KINDREL_BENEFITS_TOP_SECTION_IMAGE_CARD",
  TITLE_CARD: "KINDREL_BENEFITS_TITLE_CARD",
  MEMBERSHIP_PERKS_CARD: "KINDREL_BENEFITS_MEMBERSHIP_PERKS_CARD",
  BENEFITS_APPLIED_TO_CARD: "KINDREL_BENEFITS_BENEFITS_APPLIED_TO_CARD",
} as const;

/**
 * The key must be the same string as the page's name above. `undefined` lets the page open without
 * parameters.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    KINDREL_BENEFITS_PAGE: { accountNumber?: string } | undefined;
  }
}
