/*
 * Loads an account's stored payment methods and, once they are there, opens one of two pages, as a
 * feature flag decides. Enrolment and eligibility are asked for only after that load succeeds, and
 * the navigation doesn't wait for them. A failed load ends in `onFailed` instead.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
  FlowID,
  PaymentScreenName,
} from "@quarvel/features/payments/model";
import { getPaymentMethods } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch as dispatch, setNewPaymentMethod } from "@quarvel/features/payments/state";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { type LinkClickData, rootNavigation } from "@quarvel/frame/navigation/root";
import { getAutopayEligibility, getManageAutopay } from "./autopayOffers";
import { handleGenericGetDataError } from "./handleGenericGetDataError";

interface Options {
  serviceName?: string;
  /** Of the classic page's way back. */
  linkClickData?: LinkClickData;
  /** In place of the general error toast. */
  onFailed?: () => void;
}

/** Loads an account's stored methods and opens the page that manages them, in the look that is on. */
export function openManagePaymentMethods(
  accountNumber: string,
  setIsLoading?: (isLoading: boolean) => void,
  { serviceName, linkClickData, onFailed = handleGenericGetDataError }: Options = {},
): Promise<boolean> {
  return openWhenLoaded({
    load: (isWanted) => getPaymentMethods(accountNumber, FlowID.MANAGE_PAYMENT_METHODS, false, isWanted),
    onLoading: setIsLoading,
    onFailed,
    // Takes no answer, as nothing here reads what `getPaymentMethods` returned.
    open() {
      void getAutopayEligibility(accountNumber);
      void getManageAutopay(accountNumber, serviceName);
      // Cleared before either page is shown, so that neither starts with a method left over from
      // an earlier visit.
      dispatch(setNewPaymentMethod(null));
      // Read when the load is done, not at the press. Only the classic route below gets
      // `linkClickData`; the other gets the flow ID.
      if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER")) {
        navigateToManagePaymentMethodsPage(accountNumber, FlowID.MANAGE_PAYMENT_METHODS);
      } else {
        rootNavigation.navigate(PaymentScreenName.MANAGE_PAYMENT_METHODS, { accountNumber, linkClickData });
      }
    },
  });
}

const navigateToManagePaymentMethodsPage = (accountNumber: string, flowID: FlowID): void =>
  rootNavigation.navigate(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, {
    screen: AddPaymentMethodStackScreenName.SELECT_PAYMENT_METHOD_PAGE,
    params: { accountNumber, flowID },
  });
