/*
 * Connects the trial with the rest of the app. init registers its screens, links, native flows and
 * sign-in task, gives the login side its view of the trial through registerTrial, and then reads
 * the stored trial. Pages and entry points sit behind import(), so registering them does not load
 * their code yet.
 */
import { NATIVE_FLOW_ID, NativeUrl } from "@quarvel/core/types";
import {
  TryQuarvelStackScreenName as Screen,
  TRYQUARVEL_FLOW_CODE,
  TryQuarvelPageUrl,
} from "@quarvel/features/trial/names";
import {
  getTrialData,
  isTryQuarvelV2Enabled,
  readStoredTrial,
  useEsimSupport,
  useHasTrialActivated,
} from "@quarvel/features/trial/state";
import { registerTrial } from "@quarvel/frame/login/trial";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { requestLocationPermissionIfNeeded } from "@quarvel/frame/prompts/permissions";
import { lazyComponent, register } from "@quarvel/frame/register";

const { TRYQUARVEL_DASHBOARD } = SharedTabsScreensStackScreenName;

/**
 * Shared by the tab screen and the login side's Dashboard, so both show the same page.
 */
const dashboard = () => import("./DashboardScreen");
const entryPoints = () => import("./entryPoints");

export const TryQuarvelModule = {
  async init() {
    register.screen(Screen.TRYQUARVEL_STACK_NAVIGATOR, {
      at: "root",
      // The look is chosen when the stack is loaded and not during init, so the flag counts as it
      // stands at that moment.
      load: () => (isTryQuarvelV2Enabled() ? import("./NewerTrialStack") : import("./OlderTrialStack")),
      holds: [Screen.TRYQUARVEL_START_TRIAL],
    });
    register.screen(TRYQUARVEL_DASHBOARD, {
      at: "tabs",
      load: dashboard,
    });
    register.tabStack("trialDashboard", () => import("./TryQuarvelDashboardStackScreen"));
    register.nativeUrl(NativeUrl.TRY_QUARVEL, () => entryPoints().then((file) => file.openTrialLink));
    register.nativeFlow(NATIVE_FLOW_ID.locationPermission, async () => requestLocationPermissionIfNeeded);
    // The inner function takes no arguments, so whatever the caller of the flow passes does not
    // arrive as entry parameters.
    register.nativeFlow(NATIVE_FLOW_ID.tryquarvel, () =>
      entryPoints().then((file) => () => file.handleTryQuarvelNavigation()),
    );
    register.atSignIn(() => import("./endKeptTrial"));
    registerTrial({
      getTrialData,
      useHasTrialActivated,
      // As long as it is not known whether the phone supports eSIMs, the trial counts as not
      // offered.
      useIsOffered: () => useEsimSupport() ?? false,
      Dashboard: lazyComponent(dashboard),
      openDashboard: () => rootNavigation.navigate(TRYQUARVEL_DASHBOARD),
      start: () => void entryPoints().then((file) => file.handleTryQuarvelNavigation()),
      dashboardPageUrl: TryQuarvelPageUrl[TRYQUARVEL_DASHBOARD],
      flowCode: TRYQUARVEL_FLOW_CODE,
    });
    // Comes last, so the registrations above do not wait for the storage, and is awaited, so the
    // stored trial has been read once init is done.
    await readStoredTrial();
  },
};

export default TryQuarvelModule;
