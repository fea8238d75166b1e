import { PageUrl } from "@quarvel/core/analytics";
import { addFlow } from "@quarvel/features/payments/add-flow";
import {
  LinkName,
  PaymentPageDestinationUrl,
  sendAnalyticsLinkClick,
} from "@quarvel/features/payments/analytics";
import { AddPaymentMethodStackScreenName, FlowID } from "@quarvel/features/payments/model";
import { type NavigationProp, type ParamListBase, StackActions } from "@react-navigation/native";

/** That of any screen in the flow's stack. */
export type StepNavigation = Pick<
  NavigationProp<ParamListBase>,
  "getState" | "getParent" | "dispatch" | "isFocused" | "addListener"
>;

/** What analytics calls the pages that open the flow. */
export const OPENER_URLS = {
  [FlowID.MANAGE_PAYMENT_METHODS]: PaymentPageDestinationUrl.STORED_PAYMENT_METHODS,
  [FlowID.AUTOPAY]: PaymentPageDestinationUrl.MANAGE_AUTOPAY,
  [FlowID.MAKE_PAYMENT]: PaymentPageDestinationUrl.MAKE_PAYMENT,
  [FlowID.PURCHASE]: PageUrl.WbbCheckout,
};

const CANCEL_DESTINATIONS = {
  ...OPENER_URLS,
  [FlowID.MAKE_PAYMENT]: PaymentPageDestinationUrl.MAKE_PAYMENT_ADD_PAYMENT_METHOD,
};

/** Back to the page that opened the flow. It lies under the stack, but for the newer page of stored methods. */
export function leaveAddFlow(navigation: StepNavigation): void {
  const isOpenerInStack =
    addFlow.value.flowID === FlowID.MANAGE_PAYMENT_METHODS &&
    navigation.getState().routes[0]?.name === AddPaymentMethodStackScreenName.SELECT_PAYMENT_METHOD_PAGE;
  if (isOpenerInStack) navigation.dispatch(StackActions.popToTop());
  else navigation.getParent()?.dispatch(StackActions.pop());
}

export function addPaymentFlowCancelPress(navigation: StepNavigation): void {
  sendAnalyticsLinkClick(CANCEL_DESTINATIONS[addFlow.value.flowID], LinkName.CANCEL);
  leaveAddFlow(navigation);
}
