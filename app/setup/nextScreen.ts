import { featureFlagsManager } from "@quarvel/core/flags";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import {
  checkNotificationPermissionStatus,
  getLocationPermissionStatus,
  isNotificationPermissionRequestTimeOnboarding,
} from "@quarvel/frame/prompts/permissions";
import { SetupFlowScreenName } from "./names";
import { getOnboardingData } from "./onboardingData";
import {
  finishFirstRun,
  getFirstTimeOnboardingFlow,
  isWhatsNewScreenShown,
  setLastUncompletedScreen,
} from "./progress";

const { EULA_PAGE, SPANISH_WARNING_PAGE, LOCATION_PERMISSION, NOTIFICATIONS_PERMISSION, WHATS_NEW } =
  SetupFlowScreenName;

type NextScreen = SetupFlowScreenName | typeof MainStackScreenName.MAIN_PAGE;

/** The pages in the order in which they are visited, each with the question whether this phone needs it. */
const PAGES: [name: SetupFlowScreenName, isDue: () => boolean | Promise<boolean>][] = [
  [EULA_PAGE, () => true],
  [SPANISH_WARNING_PAGE, isCurrentLanguageSpanish],
  [LOCATION_PERMISSION, async () => (await getLocationPermissionStatus()) === "denied"],
  [
    NOTIFICATIONS_PERMISSION,
    async () =>
      isNotificationPermissionRequestTimeOnboarding() &&
      (await checkNotificationPermissionStatus()).status === "denied",
  ],
  [WHATS_NEW, async () => !(await isWhatsNewScreenShown())],
];

/** The route to show: the onboarding, the first page due from the uncompleted one on, or the main page. */
export async function findNextScreen(lastUncompletedScreen?: string): Promise<NextScreen> {
  if (lastUncompletedScreen === MainStackScreenName.MAIN_PAGE) return MainStackScreenName.MAIN_PAGE;
  if (await isOnboardingDue()) return SetupFlowScreenName.ONBOARDING_FLOW;
  return pageFrom(PAGES.findIndex(([name]) => name === lastUncompletedScreen));
}

/** The panels take the place of the single pages, the licence included; without content the pages are back. */
async function isOnboardingDue(): Promise<boolean> {
  return (
    featureFlagsManager.getFeatureFlag("SVC_ACCP_ONBOARDING_FLOW_ENABLED") &&
    Boolean(getOnboardingData()?.data.panels.length) &&
    (await getFirstTimeOnboardingFlow())
  );
}

async function pageFrom(index: number): Promise<NextScreen> {
  for (const [name, isDue] of PAGES.slice(Math.max(index, 0))) if (await isDue()) return name;
  return MainStackScreenName.MAIN_PAGE;
}

/** Leaves a page for good: going back does not lead to it. */
export async function goToNextScreen(
  navigation: { replace: (name: string) => void },
  currentScreen: SetupFlowScreenName,
): Promise<void> {
  const next = await pageFrom(PAGES.findIndex(([name]) => name === currentScreen) + 1);
  await (next === MainStackScreenName.MAIN_PAGE ? finishFirstRun() : setLastUncompletedScreen(next));
  navigation.replace(next);
}
