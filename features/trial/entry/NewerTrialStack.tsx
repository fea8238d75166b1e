/*
 * Lays out the newer way into a trial as one stack, from the start page over the form and the
 * tutorial to the success page. The screens share the options of tryQuarvelOptionsBuilder, and
 * four of them lay their own on top. module.ts registers this stack and the older one under the
 * same navigator name and loads one of them by isTryQuarvelV2Enabled.
 */
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import {
  ActivationSteps,
  EsimActivationLoader,
  StartTrial,
  SuccessPage,
  TryQuarvelEligibility,
  TryQuarvelEsimActivationError,
} from "@quarvel/features/trial/onboarding";
import { TryQuarvelConfirmRegistration, TryQuarvelRegistration } from "@quarvel/features/trial/registration";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import {
  esimErrorOptionsBuilder,
  tryQuarvelFeedOptionsBuilder,
  tryQuarvelLoaderOptionsBuilder,
  tryQuarvelOptionsBuilder,
  tryQuarvelSuccessPageOptionsBuilder,
} from "./headers";

/**
 * Made once, outside the component: a navigator created during a render would be a new component
 * each time, and the open pages would lose their state.
 */
const Stack = createAppStackNavigator();

/** The way into a trial, in the newer look. */
export default function NewerTrialStack() {
  // A screen's options are merged over the shared ones key by key. That is why the builders
  // without a Cancel button set headerLeft to undefined: if they left it out, the shared button
  // would stay.
  return (
    <Stack.Navigator screenOptions={tryQuarvelOptionsBuilder}>
      <Stack.Screen
        name={Screen.TRYQUARVEL_START_TRIAL}
        component={StartTrial}
        options={tryQuarvelFeedOptionsBuilder}
      />
      <Stack.Screen name={Screen.TRYQUARVEL_CHECK_ELIGIBILITY} component={TryQuarvelEligibility} />
      <Stack.Screen name={Screen.TRYQUARVEL_REGISTRATION} component={TryQuarvelRegistration} />
      <Stack.Screen name={Screen.TRYQUARVEL_CONFIRM_REGISTRATION} component={TryQuarvelConfirmRegistration} />
      <Stack.Screen name={Screen.TRYQUARVEL_TUTORIAL} component={ActivationSteps} />
      <Stack.Screen
        name={Screen.TRYQUARVEL_ESIM_ACTIVATION_LOADER}
        component={EsimActivationLoader}
        options={tryQuarvelLoaderOptionsBuilder}
      />
      <Stack.Screen
        name={Screen.TRYQUARVEL_ESIM_ACTIVATION_ERROR}
        component={TryQuarvelEsimActivationError}
        options={esimErrorOptionsBuilder}
      />
      <Stack.Screen
        name={Screen.TRYQUARVEL_SUCCESS}
        component={SuccessPage}
        options={tryQuarvelSuccessPageOptionsBuilder}
      />
    </Stack.Navigator>
  );
}
