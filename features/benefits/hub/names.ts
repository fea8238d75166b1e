/**
 * Holds the route names of the benefits screens and tells the navigation's types which parameters
 * each one takes.
 */
export const BenefitsHubStackScreenName = {
  BENEFITS_HUB_ROOT_MODAL: "BENEFITS_HUB_ROOT_MODAL",
  TERMS_AND_CONDITIONS: "Terms&Conditions",
} as const;

export const BENEFITS_MODAL = "BENEFITS_MODAL";

/** Without them the customer's first membership is shown. */
export type MembershipParams = { fanId?: string; associatedBans?: string[] } | undefined;

/**
 * Merged into the app's list of screens. The keys repeat the strings above by hand, so a renamed
 * route must be changed in both places.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    BENEFITS_HUB_ROOT_MODAL: MembershipParams;
    "Terms&Conditions": MembershipParams;
    BENEFITS_MODAL: undefined;
  }
}
