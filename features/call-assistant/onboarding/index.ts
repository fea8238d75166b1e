export { PersonalAssistantOnBoardingNavigator } from "./PersonalAssistantOnBoardingNavigator";
export type { NotificationPage, OnBoardingData } from "./records";
