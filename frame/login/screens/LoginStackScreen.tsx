import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { trial } from "@quarvel/frame/login/trial";
import { type AppStack, createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { ReactNode } from "react";
import { AnimationSignIn } from "./AnimationSignIn";

interface LoginStackScreenProps {
  /** Given the stack navigator, answers the screens that follow the sign-in screen. */
  getStackScreens?: (stack: AppStack) => ReactNode;
}

const Stack = createAppStackNavigator();

/** What a guest can reach, the sign-in first. */
export function LoginStackScreen({ getStackScreens }: LoginStackScreenProps) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="signin" component={SignInOrTrial} />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}

/** A running trial greets with its dashboard, unless the newer tabs have a place for it. */
function SignInOrTrial() {
  const isTrialOffered = useFeatureFlagEnabled("SVC_ACCR_TRYQUARVEL_ENABLED");
  const hasNewerTabs = useFeatureFlagEnabled("SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION");
  const { useHasTrialActivated, Dashboard } = trial();
  const isTrialActivated = useHasTrialActivated();
  return isTrialOffered && isTrialActivated && !hasNewerTabs ? <Dashboard /> : <AnimationSignIn />;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    signin: undefined;
  }
}
