/**
 * Names the onboarding panels; location and push each have a disabled and an enabled one, so code
 * that picks a panel by permission has to handle both states.
 */
export const PanelIdName = {
  ONBOARDING_WELCOME_PANEL: "onboardingWelcomePanel",
  ONBOARDING_LOCATION_DISABLED_PANEL: "onboardingLocationDisabledPanel",
  ONBOARDING_LOCATION_ENABLED_PANEL: "onboardingLocationEnabledPanel",
  ONBOARDING_PUSH_DISABLED_PANEL: "onboardingPushDisabledPanel",
  ONBOARDING_PUSH_ENABLED_PANEL: "onboardingPushEnabledPanel",
  ONBOARDING_SIGN_IN_PANEL: "onboardingSignInPanel",
  ONBOARDING_SILENT_SIGN_IN_PANEL: "onboardingSilentSignInPanel",
  ONBOARDING_POST_SIGN_IN_PANEL: "onboardingPostSignInPanel",
} as const;
export type PanelIdName = (typeof PanelIdName)[keyof typeof PanelIdName];
