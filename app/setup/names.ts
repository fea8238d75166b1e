/** The full-screen pages that a new customer passes before the main page. */
export const SetupFlowScreenName = {
  EULA_PAGE: "Eula",
  NOTIFICATIONS_PERMISSION: "NotificationsPermission",
  SPANISH_WARNING_PAGE: "SpanishWarning",
  LOCATION_PERMISSION: "LocationPermission",
  WHATS_NEW: "WhatsNew",
  ONBOARDING_FLOW: "OnBoardingContainer",
} as const;
export type SetupFlowScreenName = (typeof SetupFlowScreenName)[keyof typeof SetupFlowScreenName];

declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<SetupFlowScreenName, undefined> {}
}
