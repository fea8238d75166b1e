export { OnBoardingContainer } from "./OnBoardingContainer";
export { computeOnboardingLayout, type OnboardingLayout } from "./onboardingLayout";
