import type { Nested } from "@quarvel/frame/navigation/screens";

export const TryQuarvelStackScreenName = {
  TRYQUARVEL_STACK_NAVIGATOR: "TryQuarvelStackNavigator",
  TRYQUARVEL_START_TRIAL: "TryQuarvelStartTrial",
  TRYQUARVEL_CHECK_ELIGIBILITY: "TryQuarvelCheckEligibility",
  TRYQUARVEL_REGISTRATION: "TryQuarvelRegistration",
  TRYQUARVEL_CONFIRM_REGISTRATION: "TryQuarvelConfirmRegistration",
  /** How the eSIM gets onto the phone: an introduction, then step by step. */
  TRYQUARVEL_TUTORIAL_INTRO: "TryQuarvelTutorialIntro",
  TRYQUARVEL_TUTORIAL: "TryQuarvelTutorial",
  /** Where somebody goes on who has registered and left before the installation. */
  TRYQUARVEL_TUTORIAL_PAUSE: "TryQuarvelTutorialPause",
  TRYQUARVEL_ESIM_ACTIVATION_LOADER: "TryQuarvelEsimActivationLoader",
  TRYQUARVEL_ESIM_ACTIVATION_ERROR: "TryQuarvelEsimActivationError",
  TRYQUARVEL_SUCCESS: "TryQuarvelSuccess",
  /** The app's own screen for it, which the sign-in pages open too. */
  TRYQUARVEL_EULA: "MyQuarvelRnEulaWebView",
} as const;

export const TryQuarvelDashboardPageScreen = { TRY_QUARVEL_DASHBOARD: "TryQuarvelDashboard" } as const;

const Screen = TryQuarvelStackScreenName;

const VIRTUAL_PAGES = "/myquarvelapp/virtual/tryquarvel";

/** Where analytics place each page. */
export const TryQuarvelPageUrl = {
  [Screen.TRYQUARVEL_START_TRIAL]: `${VIRTUAL_PAGES}/start`,
  [Screen.TRYQUARVEL_CHECK_ELIGIBILITY]: `${VIRTUAL_PAGES}/eligibility`,
  [Screen.TRYQUARVEL_REGISTRATION]: `${VIRTUAL_PAGES}/registration`,
  [Screen.TRYQUARVEL_CONFIRM_REGISTRATION]: `${VIRTUAL_PAGES}/registration/confirm`,
  [Screen.TRYQUARVEL_TUTORIAL_INTRO]: `${VIRTUAL_PAGES}/tutorial`,
  [Screen.TRYQUARVEL_TUTORIAL]: `${VIRTUAL_PAGES}/tutorial/trialactivationsteps`,
  [Screen.TRYQUARVEL_TUTORIAL_PAUSE]: `${VIRTUAL_PAGES}/tutorial/pause`,
  [Screen.TRYQUARVEL_ESIM_ACTIVATION_LOADER]: `${VIRTUAL_PAGES}/activation`,
  [Screen.TRYQUARVEL_ESIM_ACTIVATION_ERROR]: `${VIRTUAL_PAGES}/activation/error`,
  [Screen.TRYQUARVEL_SUCCESS]: `${VIRTUAL_PAGES}/success`,
  [TryQuarvelDashboardPageScreen.TRY_QUARVEL_DASHBOARD]: `${VIRTUAL_PAGES}/dashboard`,
} as const;

export const TRYQUARVEL_FLOW_CODE = "TRYQUARVEL";

/** What a link into the trial brings along. */
export interface TrialEntryParams {
  deepLink?: boolean;
  entryPointLinkDestinationUrl?: string;
  /** The registered eSIM could not be installed, and may never be: another registration begins. */
  registersAgain?: boolean;
  [pageParam: string]: unknown;
}

/** The registration form's values by their fields' ids. */
export type RegistrationValues = Readonly<Record<string, string | undefined>>;

/** The older header shows the title that its screen was opened with. */
interface Titled {
  headerTitle?: string;
}

type TrialScreen = Exclude<
  (typeof Screen)[keyof typeof Screen],
  typeof Screen.TRYQUARVEL_STACK_NAVIGATOR | typeof Screen.TRYQUARVEL_EULA
>;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    TryQuarvelStackNavigator: Nested<TrialScreen> | undefined;
    TryQuarvelStartTrial: TrialEntryParams | undefined;
    TryQuarvelCheckEligibility: undefined;
    TryQuarvelRegistration: Titled | undefined;
    TryQuarvelConfirmRegistration: Titled & { userDetails: RegistrationValues };
    TryQuarvelTutorialIntro: Titled | undefined;
    /** The step's place among the steps: the steps themselves know their neighbours, and would hold a circle. */
    TryQuarvelTutorial: { screenData?: number } | undefined;
    TryQuarvelTutorialPause: (Titled & TrialEntryParams) | undefined;
    TryQuarvelEsimActivationLoader: { linkName?: string } | undefined;
    TryQuarvelEsimActivationError: { isRetryEnabled: boolean; isInstallationError: boolean };
    TryQuarvelSuccess: undefined;
    TryQuarvelDashboard: TrialEntryParams | undefined;
  }
}
