import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  getTrialPeriodStatus,
  TrialPeriodStatus,
  useTrialActivationData,
} from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { hasTabStack, tabStack } from "@quarvel/frame/navigation/tab-stacks";
import { type ComponentType, useEffect, useState } from "react";

const TryQuarvelDashboardStack = tabStack("trialDashboard");
const NewSignInStack = tabStack("welcome");
const ZidaruduHomeStackScreen = tabStack("home");
const DynamicHomeStackScreen = tabStack("homeDynamic");
const HomeTabStackScreen = tabStack("homeClassic");

/** What the home tab holds: it greets visitors, people on a trial and customers differently. */
export function useHomeStack(): ComponentType<object> {
  const loginState = loginModule.useLoginState();
  const customersHome = useCustomersHomeStack();
  const replaceHomeOn = useFeatureFlagEnabled("SVC_TRYQUARVEL_REPLACE_HOME_PAGE_UNAUTHENTICATED_USER");
  const isSignedIn = loginState === LoginState.LOGGED_IN && !loginModule.isUnsupportedCustomerHandOffUser();

  const isOnTrial = useShowTryQuarvelDashboard(replaceHomeOn, loginState === LoginState.LOGGED_OUT);
  return useBegunAnew(isOnTrial ? TryQuarvelDashboardStack : isSignedIn ? customersHome : NewSignInStack);
}

const Nothing = () => null;

/** A stack that follows another at once takes its open pages over: a guest's would lie on the customer's home. */
function useBegunAnew(stack: ComponentType<object>): ComponentType<object> {
  const [begun, setBegun] = useState(() => stack);
  useEffect(() => setBegun(() => stack), [stack]);
  return begun === stack ? stack : Nothing;
}

export function useCustomersHomeStack(): ComponentType<object> {
  const isHomeDomain = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  const isDynamicHome = useFeatureFlagEnabled("SVC_ENABLE_DYNAMIC_HOME");
  if (isHomeDomain) return ZidaruduHomeStackScreen;
  return isDynamicHome ? DynamicHomeStackScreen : HomeTabStackScreen;
}

/** A visitor whose trial runs, or has just run out, is met by it. */
export function useShowTryQuarvelDashboard(replaceHomeOn: boolean, isLoggedOut: boolean): boolean {
  // The period is known once the trial's data are; both come after the first drawing.
  useTrialActivationData();
  const period = getTrialPeriodStatus();
  const isGreeting = period === TrialPeriodStatus.ACTIVE || period === TrialPeriodStatus.EXPIRED;
  return replaceHomeOn && isLoggedOut && isGreeting && hasTabStack("trialDashboard");
}
