/*
 * Loads the preferences and then runs them as a wizard, a stack of steps under one common head.
 * Until there is data, the same head stands over a placeholder or an error with a retry, so the
 * customer can close the screen at any point. Once the data is there, a hook builds the wizard's
 * shared state from it, and a provider hands that to the steps. Closing goes back to the screen
 * before, whichever step is open.
 */
import { useFailureReport } from "@quarvel/features/call-assistant/common";
import { ContactsEntryPoint } from "@quarvel/features/call-assistant/contacts";
import { PersonalAssistantPreferencesNavigatorScreens as Step } from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { Page, PagePlaceholder, usePageColor } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { PreferencesOutroScreen } from "./PreferencesOutroScreen";
import type { PreferencesData } from "./records";
import { useGetPreferencesDataQuery } from "./state";
import {
  NameCustomization,
  NameCustomizationEntryPoint,
  PreferencesEditScreen,
  PreferencesIntroScreen,
  PreferencesPlayScreen,
} from "./steps";
import { text } from "./texts";
import {
  countedSteps,
  useCustomizationNavigationHook,
  WizardProvider,
} from "./useCustomizationNavigationHook";
import { WizardFrame } from "./WizardFrame";

const Stack = createAppStackNavigator();

/**
 * The stack's own header is off because WizardFrame draws the head around the navigator.
 */
const STEP_OPTIONS = { headerShown: false, shouldReplaceHeader: true, cardStyle: { flex: 1 } };

/** How the assistant sounds and looks, what it calls the customer, and whom it knows. */
export function PersonalAssistantPreferencesScreen({
  navigation,
}: ScreenProps<"PERSONAL_ASSISTANT_PREFERENCES">) {
  const { data, error, isError, isFetching, refetch } = useGetPreferencesDataQuery();
  useFailureReport(isError, error);
  const close = () => navigation.goBack();
  // Data is asked for before isFetching and the error, so a wizard that is under way stays mounted
  // while a new request runs or fails, as long as the data is kept.
  if (data) return <Wizard data={data} onClose={close} />;
  // No steps are passed here, so the head shows its close button without dots.
  return (
    <WizardFrame onClose={close}>
      <Page>
        {isFetching ? (
          <PagePlaceholder />
        ) : (
          <PageError title={text("callAssistantPreferences.notLoaded")} error={error} onRetry={refetch} />
        )}
      </Page>
    </WizardFrame>
  );
}

function Wizard({ data, onClose }: { data: PreferencesData; onClose: () => void }) {
  const wizard = useCustomizationNavigationHook(data, onClose);
  // The layout wraps the navigator once, so the frame isn't mounted anew with each step. It takes
  // the open page's name from the stack's state, and offers a way back only above the first route.
  // The last two steps are written as functions because they need props from here, which a plain
  // component entry wouldn't pass.
  return (
    <WizardProvider value={wizard}>
      <Stack.Navigator
        initialRouteName={Step.INTRO}
        screenOptions={STEP_OPTIONS}
        layout={({ state, navigation, children }) => (
          <WizardFrame
            steps={countedSteps(data)}
            page={state.routes[state.index]?.name}
            onBack={state.index > 0 ? () => navigation.goBack() : undefined}
            onClose={onClose}
          >
            {children}
          </WizardFrame>
        )}
      >
        <Stack.Screen name={Step.INTRO} component={PreferencesIntroScreen} />
        <Stack.Screen name={Step.EDIT} component={PreferencesEditScreen} />
        <Stack.Screen name={Step.PLAY} component={PreferencesPlayScreen} />
        <Stack.Screen name={Step.NAME_ENTRY_POINT} component={NameCustomizationEntryPoint} />
        <Stack.Screen name={Step.NAME_CUSTOMIZATION} component={NameCustomization} />
        <Stack.Screen name={Step.CONTACT_LIST}>
          {({ navigation }) => <ContactsStep onDone={() => navigation.navigate(Step.OUTRO)} />}
        </Stack.Screen>
        <Stack.Screen name={Step.OUTRO}>
          {() => <PreferencesOutroScreen data={data.outro} skipFlow={wizard.skipFlow} />}
        </Stack.Screen>
      </Stack.Navigator>
    </WizardProvider>
  );
}

/**
 * A component of its own, so that the page colour hook runs when this step is drawn and not with
 * the whole wizard.
 */
function ContactsStep({ onDone }: { onDone: () => void }) {
  usePageColor("uiRibbonBackgroundWhite");
  return (
    <View style={styles.contacts}>
      <ContactsEntryPoint onDone={onDone} />
    </View>
  );
}

const styles = StyleSheet.create({ contacts: { flex: 1, padding: Spacing.L, paddingBottom: Spacing.M } });
