/*
 * Plays a tour of the home page in two halves that meet in a session value. openWalkthrough
 * gathers the steps, navigates to the main feed and stores them; usePlayWalkthrough sees them from
 * a mounted component, shows them and clears the value. The carrier's words are used when they
 * arrive in time, with the app's own texts behind them.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { wordsOver } from "@quarvel/core/i18n";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { type CoachMarkStep, useCoachMarkOverlay } from "@quarvel/features/home/coach-marks";
import { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { AccountOverviewRoute, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { ZidaruduHomeStackScreenName } from "./names";
import { text } from "./texts";

/** What the carrier says of each step, in their order. */
export interface WalkthroughContent {
  steps?: { title?: string; description?: string }[];
}

const TABS: string[] = Object.values(ZidaruduTabScreenName);
/**
 * The position counts from zero among all tab names; a name that is not one of them would give -1.
 */
const tab = (name: string) => ({ tab: TABS.indexOf(name), tabCount: TABS.length });

/**
 * The order matters: the carrier's steps are matched to these by index, not by name.
 */
const STEPS = [
  { icon: "AppsSM", step: "services", target: tab(ZidaruduTabScreenName.SERVICES_LANDER) },
  { icon: "CheckShieldSM", step: "controls", target: tab(ZidaruduTabScreenName.CONTROLS) },
  { icon: "QuestionsBaloons", step: "chat", target: tab(ZidaruduTabScreenName.CHAT) },
  { icon: "BellSM", step: "messages", target: { headerButton: HeaderButtonsMap.MESSAGE_CENTER } },
  { icon: "PersonalCircleSM", step: "account", target: { headerButton: HeaderButtonsMap.PROFILE } },
] as const;

/**
 * Kept in step order, because the icons are passed beside the steps as a list of their own.
 */
const JustForYouTooltipIcons = STEPS.map(({ icon }, index) => (
  <MyQuarvelIconByName key={`${icon}-${index}`} name={icon} size={24} colorKey="iconLink" />
));

/** A link may come before the home page is there to play it. */
const askedSteps = sessionValue<CoachMarkStep[] | undefined>(() => undefined);

/** The tour has words of its own: nobody waits long for the carrier's. */
const LONGEST_WAIT_MS = 3 * TimeInMs.SECOND;

async function fetchWalkthrough(path: string) {
  // Without a retry the wait ends after a single attempt, three seconds at the longest.
  const options = { timeout: LONGEST_WAIT_MS, retryCount: 0 };
  const answer = await network.sendRequest<WalkthroughContent>(appConfig.brenlowBaseUrl, path, options);
  return answer.payload;
}

const fetchWalkthroughContent = () => fetchWalkthrough(API_ROUTES.ONBOARDING_FLOW.toolTipUrl);

/** What the tour says, and what it points at. */
async function tour(): Promise<CoachMarkStep[]> {
  // A failure comes back as a value instead of being thrown, so the tour goes on without content.
  const [error, content] = await until(fetchWalkthroughContent());
  if (error) logger.warn("The tour speaks our own words", getErrorMessage(error));
  // The type cannot vouch for a remote answer, so anything but an array counts as no steps.
  const sent = Array.isArray(content?.steps) ? content.steps : [];
  return STEPS.map(({ step, target }, index) => {
    const own = { title: text(`homeTour.${step}`), description: text(`homeTour.${step}Text`) };
    // If the carrier sends two steps, sent[index] is undefined from the third on, and those keep
    // their own words.
    const { title, description } = wordsOver(own, sent[index]);
    return { title, description, target };
  });
}

/** Leads to the home page and has it play the tour. Whoever pressed there and has gone on stays where they are. */
export async function openWalkthrough(): Promise<void> {
  await openWhenLoaded({
    isFromAnywhere: rootNavigation.getCurrentRouteName() !== ZidaruduHomeStackScreenName.ZIDARUDU_HOME,
    // A failed request has already been dealt with inside tour(), so no error is handed on here.
    load: async () => [undefined, await tour()],
    open(steps) {
      rootNavigation.navigate(AccountOverviewRoute.MainFeed);
      askedSteps.value = steps;
    },
  });
}

/**
 * Subscribes to the stored steps, so it plays a tour that was asked for before it mounted as well
 * as one that is asked for later.
 */
export function usePlayWalkthrough(): void {
  const steps = askedSteps.useValue();
  const { showToolTip } = useCoachMarkOverlay();
  useEffect(() => {
    // Clearing the value below runs this effect once more with undefined, and that run ends here.
    if (!steps) return;
    showToolTip(steps, JustForYouTooltipIcons);
    // Without this, a later mount would find the same steps and play them again.
    askedSteps.value = undefined;
  }, [steps, showToolTip]);
}
