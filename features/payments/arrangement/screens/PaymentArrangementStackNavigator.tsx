/*
 * Lays out the pay-later flow as a stack of four screens that opens on the date screen. The params
 * the flow was opened with go to that first screen alone, as its initialParams; the others get
 * theirs from the call that navigates to them. Header options come from two builders, one of which
 * extends the other with a cancel control on the left.
 */
import { reportingPageLoads } from "@quarvel/features/payments/pay";
import { cancelGoingBack } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { text } from "../texts";
import {
  PaymentArrangementApprovedModal,
  PaymentArrangementConfirmation,
} from "./PaymentArrangementConfirmation";
import { PaymentArrangementDateModal } from "./PaymentArrangementDateModal";
import { PaymentArrangementDeclined } from "./PaymentArrangementDeclined";

const Stack = createAppStackNavigator();

/**
 * Being a function, it looks the title up when options are computed, not once at import.
 */
const withBack = (): HeaderOptions => ({
  title: text("paymentArrangement.title"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

/**
 * The spread comes first, so this headerLeft would win over one set in the shared options.
 */
const withCancel = (): HeaderOptions => ({ ...withBack(), headerLeft: cancelGoingBack() });

export default function PaymentArrangementStackNavigator({
  route,
}: ScreenProps<"PaymentArrangementFlowStack">) {
  // Listeners set on the navigator apply to its screens together, so a screen added here has its
  // page loads reported too.
  return (
    <Stack.Navigator initialRouteName="PaymentArrangementDateModal" screenListeners={reportingPageLoads}>
      <Stack.Screen
        name="PaymentArrangementDateModal"
        component={PaymentArrangementDateModal}
        initialParams={route.params}
        options={withCancel}
      />
      <Stack.Screen
        name="PaymentArrangementApprovedModal"
        component={PaymentArrangementApprovedModal}
        options={withBack}
      />
      <Stack.Screen
        name="PaymentArrangementDeclinedModal"
        component={PaymentArrangementDeclined}
        options={withCancel}
      />
      <Stack.Screen
        name="PaymentArrangementConfirmationScreen"
        component={PaymentArrangementConfirmation}
        options={withBack}
      />
    </Stack.Navigator>
  );
}
