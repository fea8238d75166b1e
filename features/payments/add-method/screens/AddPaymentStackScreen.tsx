/*
 * Mounts the navigation stack in which a customer adds a payment method: the ways to add, the bank
 * linking steps, the card and bank forms, and the page of stored methods. Headers come from
 * options builders, except on the loading page, which hides its own. Page loads are reported in
 * one place, from the stack's state events, with the account number read from the shared add flow.
 * The new method and the linked account live outside the stack, so they are cleared when it
 * unmounts.
 */
import { addFlow } from "@quarvel/features/payments/add-flow";
import { routeNameToPageType, sendAnalyticsPageLoad } from "@quarvel/features/payments/analytics";
import {
  AddPaymentFill as Fill,
  AddPaymentMethodStackScreenName as Screen,
} from "@quarvel/features/payments/model";
import { billAndPaymentDispatch, setNewPaymentMethod } from "@quarvel/features/payments/state";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { NavigationState } from "@react-navigation/native";
import { useEffect } from "react";
import { bankLink } from "../bank-link/linkedAccount";
import {
  addPaymentMethodOptionsBuilder,
  formOptionsBuilder,
  selectPaymentMethodOptionsBuilder,
} from "../headers";
import type { StepNavigation } from "../leaveAddFlow";
import { text } from "../texts";
import { BankAccountFormScreen } from "./BankAccountFormScreen";
import { BankLoadingScreen } from "./BankLoadingScreen";
import { CardFormScreen } from "./CardFormScreen";
import { LinkFailedScreen } from "./LinkFailedScreen";
import { AddPaymentMethodLinkingPage, AddPaymentMethodMain, SelectLinkingMethodModal } from "./optionScreens";
import { PayWithBankAccountModal } from "./PayWithBankAccountModal";
import { SelectPaymentMethodPage } from "./SelectPaymentMethodPage";

const Stack = createAppStackNavigator();

const reportPage = {
  // Not `focus`: it has passed already when this code comes after its screen has opened.
  state({ data }: { data: { state: NavigationState } }) {
    // With the routes [main, card] and index 1 this is the card form's name; after going back,
    // index 0 gives main, which is then reported again.
    const name = data.state.routes[data.state.index]?.name;
    // That page is reported as what it was opened for.
    if (name !== Screen.SELECT_PAYMENT_METHOD_PAGE)
      sendAnalyticsPageLoad(routeNameToPageType(name), addFlow.value.accountNumber);
  },
};

/**
 * Drops both leftovers of an add flow: the new method in the store and the linked account in
 * bankLink. Without this, PayWithBankAccountModal could offer the account of an earlier link when
 * the stack is opened again.
 */
function forgetMethod() {
  billAndPaymentDispatch(setNewPaymentMethod(null));
  bankLink.value = {};
}

/**
 * Takes the fill at render and returns the function that the navigator calls for a screen's
 * options, so the header can depend on the screen beneath.
 */
const step =
  (fill: number) =>
  ({ navigation, route }: { navigation: StepNavigation; route: { key: string } }) => {
    // Finds the route by its own key, not by the focused index, since a covered screen has options
    // too. The third route reads index 2 - 1, the second one; the first route reads index -1,
    // which is undefined, so the builder gets no previous name.
    const { routes } = navigation.getState();
    const before = routes[routes.findIndex(({ key }) => key === route.key) - 1];
    return addPaymentMethodOptionsBuilder(fill, before?.name);
  };

export default function AddPaymentStackScreen() {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  // Does nothing on mount: it returns forgetMethod, which React runs as the cleanup. The empty
  // list keeps that cleanup from running between renders, which would lose a linked account
  // midway.
  useEffect(() => forgetMethod, []);

  return (
    <Stack.Navigator
      initialRouteName={Screen.ADD_PAYMENT_METHOD_MAIN}
      screenListeners={reportPage}
      screenOptions={{ cardStyle: { backgroundColor } }}
    >
      <Stack.Screen
        name={Screen.ADD_PAYMENT_METHOD_MAIN}
        component={AddPaymentMethodMain}
        options={step(Fill.ADD_PAYMENT_MAIN)}
      />
      <Stack.Screen
        name={Screen.ADD_PAYMENT_METHOD_LINKING_PAGE}
        component={AddPaymentMethodLinkingPage}
        options={step(Fill.SELECT_LINKING_METHOD)}
      />
      <Stack.Screen
        name={Screen.SELECT_LINKING_METHOD_MODAL}
        component={SelectLinkingMethodModal}
        options={step(Fill.SELECT_LINKING_METHOD)}
      />
      <Stack.Screen
        name={Screen.ADD_CREDIT_CARD}
        component={CardFormScreen}
        options={() => formOptionsBuilder(text("addMethod.cardTitle"))}
      />
      <Stack.Screen
        name={Screen.ADD_BANK_ACCOUNT_FORM}
        component={BankAccountFormScreen}
        options={step(Fill.ADD_BANK)}
      />
      <Stack.Screen
        name={Screen.ADD_PAYMENT_METHOD_BANK_LOADING_PAGE}
        component={BankLoadingScreen}
        options={{ headerShown: false, shouldReplaceHeader: true }}
      />
      <Stack.Screen
        name={Screen.PAY_WITH_BANK_ACCOUNT}
        component={PayWithBankAccountModal}
        options={() => formOptionsBuilder(text("addMethod.linkedTitle"))}
      />
      <Stack.Screen
        name={Screen.ADD_PAYMENT_METHOD_ERROR}
        component={LinkFailedScreen}
        options={step(Fill.SELECT_LINKING_METHOD)}
      />
      <Stack.Screen
        name={Screen.SELECT_PAYMENT_METHOD_PAGE}
        component={SelectPaymentMethodPage}
        options={({ route }) => selectPaymentMethodOptionsBuilder(route.params)}
      />
    </Stack.Navigator>
  );
}
