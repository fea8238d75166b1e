/*
 * Builds the navigator of the payment pages, which begins at `makePayment` and also holds the
 * landing page and the confirmation. The listeners sit on the navigator, so they cover all three
 * screens. The two pages before the payment share one header builder, and the confirmation has its
 * own.
 */
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { reportingPageLoads } from "./handleNavigationOnStateChange";
import { makePaymentOptionsBuilder, paymentStatusOptionsBuilder } from "./headers";
import { LandingScreen } from "./page/LandingScreen";
import { MakePaymentScreen } from "./page/MakePaymentScreen";
import { PaymentStatusScreen } from "./status/PaymentStatusScreen";

/**
 * Made once for the module: created during a render, it would be a new component type each time,
 * and React would remount the screens and lose their state.
 */
const Stack = createAppStackNavigator();

export default function PaymentStack() {
  return (
    <Stack.Navigator initialRouteName="makePayment" screenListeners={reportingPageLoads}>
      <Stack.Screen name="makePayment" component={MakePaymentScreen} options={makePaymentOptionsBuilder} />
      <Stack.Screen
        name="oneClickPaymentLandingPage"
        component={LandingScreen}
        options={makePaymentOptionsBuilder}
      />
      <Stack.Screen
        name="makePaymentConfirmation"
        component={PaymentStatusScreen}
        options={paymentStatusOptionsBuilder}
      />
    </Stack.Navigator>
  );
}
