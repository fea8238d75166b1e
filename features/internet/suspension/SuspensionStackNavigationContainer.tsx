/*
 * Hosts the suspension flow: a stack of its own under one shared header with a progress bar and a
 * cancel button. Each page that gains focus reports its route name, and from that name the header
 * derives both its progress and its wording. A feature flag swaps the components behind two of the
 * routes, while the route names stay the same.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { ProgressBarHeader } from "@quarvel/ui/library/progress-header";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { CallUsErrorModal, NonSelfServicePage, OverduePaymentModal } from "./pages/contactPages";
import { SelfServiceSuspensionNativePage, SelfServiceSuspensionPage } from "./pages/datePages";
import { ReasonCodeModal, ReasonCodeModalNew } from "./pages/reasonPages";
import { SuspendPayment, SuspendSubmit } from "./pages/reviewPages";
import { SuspendConfirmation } from "./pages/SuspendConfirmation";
import { text } from "./texts";

const SUSPENSION_PROGRESS_BAR_STEP_1 = 20;
const SUSPENSION_PROGRESS_BAR_STEP_2 = 40;
const SUSPENSION_PROGRESS_BAR_FULL = 100;

/**
 * A page that is not listed counts as full: the reason page gives 20, either dates page 40, and
 * the submit page, having no entry, 100.
 */
const PROGRESS: Record<string, number> = {
  [Screens.SUSPENSION_REASON_CODE_PAGE]: SUSPENSION_PROGRESS_BAR_STEP_1,
  [Screens.SELF_SERVICE_SUSPENSION_PAGE]: SUSPENSION_PROGRESS_BAR_STEP_2,
  [Screens.SELF_SERVICE_SUSPENSION_NATIVE_PAGE]: SUSPENSION_PROGRESS_BAR_STEP_2,
};

const Stack = createAppStackNavigator();

/**
 * This `navigation` belongs to the flow's own screen, not to the stack inside it, so cancelling
 * leaves the whole flow and not just one step.
 */
export default function SuspensionStackNavigationContainer({
  navigation,
}: ScreenProps<"SuspensionFlowStack">) {
  // The flag is read here for the reason and submit pages. Both dates pages are registered
  // whatever it says, so either can be navigated to.
  const isNative = useFeatureFlagEnabled("SVC_VELORA_NATIVE_SUSPENSION");
  // The header lies outside the inner navigator, so the focused route is mirrored in this state.
  // It starts with the first screen of the stack, which is the one the navigator opens with.
  const [page, setPage] = useState<string>(Screens.SUSPENSION_REASON_CODE_PAGE);
  usePageColor("uiRibbonBackgroundWhite");

  // Once the suspension is sent, there is nothing left to cancel.
  const isSubmitted = page === Screens.SELF_SERVICE_SUSPENSION_NATIVE_CONFIRMATION_PAGE;
  return (
    <SafeAreaView edges={["left", "right"]} style={styles.flow}>
      <ProgressBarHeader
        progress={PROGRESS[page] ?? SUSPENSION_PROGRESS_BAR_FULL}
        headerText={text(isSubmitted ? "suspension.close" : "suspension.cancel")}
        onCancel={navigation.goBack}
      />
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenListeners={({ route }) => ({ focus: () => setPage(route.name) })}
      >
        <Stack.Screen
          name={Screens.SUSPENSION_REASON_CODE_PAGE}
          component={isNative ? ReasonCodeModalNew : ReasonCodeModal}
        />
        <Stack.Screen
          name={Screens.SELF_SERVICE_SUSPENSION_NATIVE_PAGE}
          component={SelfServiceSuspensionNativePage}
        />
        <Stack.Screen name={Screens.SELF_SERVICE_SUSPENSION_PAGE} component={SelfServiceSuspensionPage} />
        <Stack.Screen
          name={Screens.SELF_SERVICE_SUSPENSION_NATIVE_SUBMIT_PAGE}
          component={isNative ? SuspendSubmit : SuspendPayment}
        />
        <Stack.Screen
          name={Screens.SELF_SERVICE_SUSPENSION_NATIVE_CONFIRMATION_PAGE}
          component={SuspendConfirmation}
        />
        <Stack.Screen name={Screens.NON_SELF_SERVICE_SUSPENSION_PAGE} component={NonSelfServicePage} />
        <Stack.Screen name={Screens.OVER_DUE_PAYMENT_PAGE} component={OverduePaymentModal} />
        <Stack.Screen name={Screens.CALL_US_ERROR_PAGE} component={CallUsErrorModal} />
      </Stack.Navigator>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ flow: { flex: 1 } });
