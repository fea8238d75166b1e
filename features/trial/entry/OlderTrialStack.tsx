/*
 * Lays out the older way into a trial as one stack, with an intro and a pause page around the
 * tutorial that the newer stack does not have. The shared options close a page with an X that
 * leaves the flow, while the loader and the error page lay their own on top.
 * handleTryQuarvelNavigation and the closing of an eSIM error lead a registered trial to the pause
 * page as long as the newer look is off, so that screen has to stay in this stack.
 */
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import {
  OlderEsimActivationLoader,
  OlderStartTrial,
  OlderSuccessPage,
  TryQuarvelEsimActivationError,
  TryQuarvelTutorial,
  TryQuarvelTutorialIntro,
  TryQuarvelTutorialPause,
} from "@quarvel/features/trial/onboarding";
import { OlderConfirmRegistration, TryQuarvelRegistrationV2 } from "@quarvel/features/trial/registration";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { esimErrorOptionsBuilder, olderOptionsBuilder, tryQuarvelLoaderOptionsBuilder } from "./headers";

/**
 * Made once for the module, so that a new render keeps the navigator and the pages open in it.
 */
const Stack = createAppStackNavigator();

/** The way into a trial, in the older look. */
export default function OlderTrialStack() {
  // The start page is listed first, which makes it the one that opens when no screen is named.
  return (
    <Stack.Navigator screenOptions={olderOptionsBuilder}>
      <Stack.Screen name={Screen.TRYQUARVEL_START_TRIAL} component={OlderStartTrial} />
      <Stack.Screen name={Screen.TRYQUARVEL_REGISTRATION} component={TryQuarvelRegistrationV2} />
      <Stack.Screen name={Screen.TRYQUARVEL_CONFIRM_REGISTRATION} component={OlderConfirmRegistration} />
      <Stack.Screen name={Screen.TRYQUARVEL_TUTORIAL_INTRO} component={TryQuarvelTutorialIntro} />
      <Stack.Screen
        name={Screen.TRYQUARVEL_TUTORIAL}
        component={TryQuarvelTutorial}
        options={{ headerShown: false }}
      />
      <Stack.Screen name={Screen.TRYQUARVEL_TUTORIAL_PAUSE} component={TryQuarvelTutorialPause} />
      <Stack.Screen
        name={Screen.TRYQUARVEL_ESIM_ACTIVATION_LOADER}
        component={OlderEsimActivationLoader}
        options={tryQuarvelLoaderOptionsBuilder}
      />
      <Stack.Screen
        name={Screen.TRYQUARVEL_ESIM_ACTIVATION_ERROR}
        component={TryQuarvelEsimActivationError}
        options={esimErrorOptionsBuilder}
      />
      <Stack.Screen name={Screen.TRYQUARVEL_SUCCESS} component={OlderSuccessPage} />
    </Stack.Navigator>
  );
}
