import type { Nested } from "@quarvel/frame/navigation/screens";

export const PersonalAssistantScreens = {
  /** The assistant's stack, which begins with the lander. */
  PERSONAL_ASSISTANT: "PersonalAssistant",
  PERSONAL_ASSISTANT_LANDER_PAGE: "PersonalAssistantLander",
  /** One row for each day on which the assistant answered. */
  PERSONAL_ASSISTANT_ALL_CALLS_HISTORY: "PersonalAssistantAllCallsHistory",
  PERSONAL_ASSISTANT_CALL_HISTORY: "PersonalAssistantCallHistory",
  PERSONAL_ASSISTANT_CALL_SCREENING: "PersonalAssistantCallScreening",
} as const;

export const PersonalAssistantOnBoardingStackScreenName = {
  PERSONAL_ASSISTANT_ON_BOARDING_STACK_NAVIGATOR: "PersonalAssistantOnBoardingNavigator",
  ON_BOARDING_INTRO: "OnBoardingPageIntro",
  ON_BOARDING_PAGE: "PersonalAssistantOnBoardingContent",
  ON_BOARDING_SETUP_NOTIFICATIONS_PAGE: "personalAssistantSetupNotifications",
} as const;

export const PersonalAssistantPreferencesNavigatorScreens = {
  ROOT: "PERSONAL_ASSISTANT_PREFERENCES",
  CONTACT_LIST: "CONTACT_LIST",
  INTRO: "INTRO",
  EDIT: "EDIT",
  PLAY: "PLAY",
  OUTRO: "OUTRO",
  NAME_ENTRY_POINT: "NAME_ENTRY_POINT",
  NAME_CUSTOMIZATION: "NAME_CUSTOMIZATION",
} as const;

/** The three presses that the system's live view of a screened call offers. */
export const AiAssistantLiveActivityNavigationFlow = {
  REJECT: "REJECT",
  ACCEPT: "ACCEPT",
  REVIEW: "REVIEW",
} as const;
export type AiAssistantLiveActivityNavigationFlow =
  (typeof AiAssistantLiveActivityNavigationFlow)[keyof typeof AiAssistantLiveActivityNavigationFlow];

/** Both ends as ISO texts, which the history takes unchanged. */
export interface CallsWindow {
  startedAfter: string;
  startedBefore: string;
}

export interface ScreeningParams {
  sessionId: string;
  /** What the customer pressed outside of the app. It is done once, and then gone from here. */
  flow?: AiAssistantLiveActivityNavigationFlow;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    PersonalAssistant: Nested<"PersonalAssistantLander"> | undefined;
    PersonalAssistantLander: undefined;
    PersonalAssistantAllCallsHistory: CallsWindow;
    PersonalAssistantCallHistory: CallsWindow;
    PersonalAssistantCallScreening: ScreeningParams;

    PersonalAssistantOnBoardingNavigator: undefined;
    OnBoardingPageIntro: undefined;
    PersonalAssistantOnBoardingContent: undefined;
    personalAssistantSetupNotifications: undefined;

    PERSONAL_ASSISTANT_PREFERENCES: undefined;
    CONTACT_LIST: undefined;
    INTRO: undefined;
    EDIT: undefined;
    PLAY: undefined;
    OUTRO: undefined;
    NAME_ENTRY_POINT: undefined;
    NAME_CUSTOMIZATION: undefined;
  }
}
