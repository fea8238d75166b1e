/**
 * Holds the names by which tests find the parts of onboarding, and builds numbered ones for parts
 * that repeat. The title and toggle components use them as defaults for their props, so a string
 * changed here also changes what is found on the screen.
 */
export const onboardingTestIds = {
  togglePrefix: "test-toggle",
  toggleDefaultPrefix: "toggle-switch",
  toggleListContainer: "onboarding-toggle-list",
  toggleItemPrefix: "onboarding-toggle-item",
  toggleSpacerPrefix: "onboarding-toggle-spacer",
  carousel: "carousel",
  carouselItemPrefix: "carousel-item",
  ribbonAppHeader: "ribbon-app-header",
  onboardingDismissButton: "onboarding-dismiss-button",
  dismissButton: "dismiss-button",
  onboardingCTA: "onboarding-cta",
  onboardingImage: "onboarding-image",
  onboardingImageContainer: "onboarding-image-container",
  onboardingImageWrapper: "onboarding-image-wrapper",
  onboardingContentWrapper: "onboarding-content-wrapper",
  onboardingDisclaimerWrapper: "onboarding-disclaimer-wrapper",
  onboardingDisclaimerWrapperInner: "onboarding-disclaimer-inner",
  onboardingTitleContainer: "onboarding-title-container",
  onboardingSubtitleContainer: "onboarding-subtitle-container",
  pageConstructorScrollView: "page-constructor-scroll-view",
  pageConstructorStaticContent: "page-constructor-static-content",
  pageConstructor: "page-constructor",
} as const;

/**
 * Index 2 alone gives "test-toggle-2". OnboardingToggle passes a prefix of its own, so its
 * switches are "toggle-switch-2" and the like unless told otherwise.
 */
export const buildOnboardingToggleTestId = (index: number, prefix: string = onboardingTestIds.togglePrefix) =>
  `${prefix}-${index}`;

/**
 * Numbered by the switch above the spacer. An undefined prefix falls back to the default, which
 * lets OnboardingToggle pass its optional prop straight on.
 */
export const buildOnboardingToggleSpacerTestId = (
  index: number,
  prefix: string = onboardingTestIds.toggleSpacerPrefix,
) => `${prefix}-${index}`;

export const buildCarouselItemTestId = (index: number) => `${onboardingTestIds.carouselItemPrefix}-${index}`;
