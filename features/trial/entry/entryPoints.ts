/*
 * Decides where a call for the trial leads. openTrialLink is the gate for links and hands on those
 * it lets through to handleTryQuarvelNavigation, which picks the page by the trial's status.
 * module.ts also calls handleTryQuarvelNavigation directly, for the native flow and for the start
 * of a trial, and there the checks of the gate do not apply.
 */
import { getPageUrl, PageName } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { TryQuarvelStackScreenName as Screen, type TrialEntryParams } from "@quarvel/features/trial/names";
import { isTryQuarvelV2Enabled, latestTrialActivationData, TrialStatus } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";

const { TRYQUARVEL_STACK_NAVIGATOR, TRYQUARVEL_START_TRIAL, TRYQUARVEL_TUTORIAL_PAUSE } = Screen;
const { TRYQUARVEL_DASHBOARD } = SharedTabsScreensStackScreenName;

/** Here something may be typed: the trial's link only has to bring the app to the front. */
const FORMS: (string | undefined)[] = [
  Screen.TRYQUARVEL_REGISTRATION,
  Screen.TRYQUARVEL_CONFIRM_REGISTRATION,
];

/** The trial is for people without a wireless account: to everybody else its link is none. */
export function openTrialLink({ pageParams }: LinkDescriptor): void {
  // Without account info the list is empty, so a visitor who is not signed in counts as having no
  // wireless account.
  const accounts = loginModule.getAccountInfo()?.accounts ?? [];
  const hasWireless = accounts.some(({ type }) => type === "wireless");
  if (hasWireless || !featureFlagsManager.getFeatureFlag("SVC_ACCR_TRYQUARVEL_ENABLED")) return;
  if (FORMS.includes(rootNavigation.getCurrentRouteName())) return;
  // The entry point's address is set last, so a parameter of the same name in the link cannot
  // replace it.
  handleTryQuarvelNavigation({
    ...pageParams,
    ...(pageParams?.action ? { deepLink: true } : undefined),
    entryPointLinkDestinationUrl: getPageUrl(PageName.SIGN_IN),
  });
}

/** Leads to where the phone's trial stands. */
export function handleTryQuarvelNavigation(params?: TrialEntryParams): void {
  const status = latestTrialActivationData()?.status;
  // Without a status there is nothing to choose a page by, and the call ends where it began.
  if (!status) return;
  logger.info("Trial status", status);
  // A registered trial goes to the pause page only in the older look, because the newer stack has
  // no such screen. In the newer look it opens the start page, as the remaining statuses do in
  // both.
  if (status === TrialStatus.ACTIVATED) rootNavigation.navigate(TRYQUARVEL_DASHBOARD, params);
  else if (status === TrialStatus.REGISTERED && !isTryQuarvelV2Enabled())
    rootNavigation.navigate(TRYQUARVEL_STACK_NAVIGATOR, { screen: TRYQUARVEL_TUTORIAL_PAUSE, params });
  else rootNavigation.navigate(TRYQUARVEL_STACK_NAVIGATOR, { screen: TRYQUARVEL_START_TRIAL, params });
}
