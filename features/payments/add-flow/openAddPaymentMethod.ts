/*
 * Opens the list of ways to add a payment method once its data has arrived. openWhenLoaded gets
 * the load and the steps that follow it; a failed load, a missing list and an empty list each end
 * in a toast, with no flow begun.
 */
import { oneAtATime } from "@quarvel/core/sending";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
} from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { getAddPaymentMethodData } from "@quarvel/features/payments/service";
import { dispatchResult } from "@quarvel/features/payments/state";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type AddFlowRequest, beginAddFlow } from "./addFlow";
import { handleGeneralErrorToast } from "./handleGeneralErrorToast";
import { text } from "./texts";

const load = oneAtATime(getAddPaymentMethodData);

/** Loads the ways to add a method and lists them. */
export const openAddPaymentMethod = (
  request: AddFlowRequest,
  setIsLoading?: (isLoading: boolean) => void,
): Promise<boolean> =>
  openWhenLoaded({
    load: () => load(),
    onLoading: setIsLoading,
    onFailed: handleGeneralErrorToast,
    open(data) {
      // A missing list counts as a failure. An empty one is a valid answer and gets words of its
      // own.
      if (!data.paymentMethodPageList) return handleGeneralErrorToast();
      if (data.paymentMethodPageList.length === 0)
        return showPaymentToast("error", {
          title: text("addFlow.noneTitle"),
          text: text("addFlow.noneText"),
        });
      // Data and flow are set before the navigation, so the screen can read both from its first
      // render.
      dispatchResult(data);
      beginAddFlow(request);
      rootNavigation.navigate(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, {
        screen: AddPaymentMethodStackScreenName.ADD_PAYMENT_METHOD_MAIN,
      });
    },
  });
