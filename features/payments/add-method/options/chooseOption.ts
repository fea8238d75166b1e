/*
 * Decides where a chosen way of adding a payment method leads: to a form, to a page with further
 * options, or to the bank link in its web view. The click is reported to analytics before the
 * customer is taken on. Lists from the back end differ, so the same option may lead to different
 * places depending on its neighbours and on a feature flag. `leadsToBankLink` holds that rule for
 * both the list's rows and the choice itself.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { addFlow } from "@quarvel/features/payments/add-flow";
import {
  makePaymentAddPaymentMethodPage,
  makePaymentAddPCreditDebitCardPage,
  makePaymentSelectBankOption,
  sendLinkClick,
  PaymentPageDestinationUrl as Url,
} from "@quarvel/features/payments/analytics";
import {
  AddMethodId,
  type AddOption,
  AddPaymentMethodStackScreenName as Screen,
} from "@quarvel/features/payments/model";
import { billAndPaymentDispatch, updateTrustlyFailureCount } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { launchTrustlyWebview } from "../bank-link/trustly";

const BANK_FORM = { route: Screen.ADD_BANK_ACCOUNT_FORM, pageUrl: Url.MAKE_PAYMENT_ADD_BANK_ACCOUNT };

const addPaymentMethodRoute = {
  creditOrDebitCard: { route: Screen.ADD_CREDIT_CARD, pageUrl: Url.MAKE_PAYMENT_ADD_CREDIT_DEBIT_CARD },
  checkingSavingsAccount: {
    route: Screen.SELECT_LINKING_METHOD_MODAL,
    pageUrl: Url.MAKE_PAYMENT_SELECT_BANK_OPTION,
  },
  checkingSavingsAccountManual: BANK_FORM,
  enterBankInfo: BANK_FORM,
};

/** The back end may know ways that this app does not. */
export const isKnownOption = ({ methodId, paymentMethodSubList }: AddOption): boolean =>
  Object.values(AddMethodId).includes(methodId) || Boolean(paymentMethodSubList?.length);

/**
 * A function and not a constant, so that the flag is read at each choice instead of once at
 * loading.
 */
const hasBankLink = () => featureFlagsManager.getFeatureFlag("SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY");

/** A list with an entry of its own for typed accounts means the bank link by "checking or savings". */
export function leadsToBankLink({ methodId }: AddOption, list: AddOption[]): boolean {
  if (methodId === AddMethodId.SIGN_INTO_BANK) return true;
  // With the flag on, a list holding both "checking or savings" and the manual entry sends the
  // former to the bank link. Without the manual entry, the former opens the modal for choosing how
  // to link.
  const hasManualEntry = list.some((each) => each.methodId === AddMethodId.CHECKING_SAVINGS_ACCOUNT_MANUAL);
  return methodId === AddMethodId.CHECKING_SAVINGS_ACCOUNT && hasManualEntry && hasBankLink();
}

export async function onChoosePaymentMethodSelect(
  option: AddOption,
  list: AddOption[],
  isLinkBlocked: boolean,
) {
  const { methodId, methodName, paymentMethodSubList } = option;
  // Signing in to the bank has no entry in the route table, so it is dealt with before the lookup
  // and reports its click with an address of its own.
  if (methodId === AddMethodId.SIGN_INTO_BANK) {
    countAttempt();
    if (isLinkBlocked) return;
    sendLinkClick(
      { url: Url.PAY_WITH_BANK_ACCOUNT_MODAL, title: methodName },
      makePaymentAddPaymentMethodPage,
    );
    return launchTrustlyWebview(addFlow.value);
  }

  // An id without a route gives undefined for both values. Options with a sublist may be such:
  // they are sent on below, before `route` is needed.
  const { route, pageUrl } = addPaymentMethodRoute[methodId] ?? {};
  handleLinkClick(option, pageUrl);
  if (leadsToBankLink(option, list)) {
    if (isLinkBlocked) return;
    countAttempt();
    return launchTrustlyWebview(addFlow.value);
  }
  if (paymentMethodSubList?.length) {
    return rootNavigation.navigate(Screen.ADD_PAYMENT_METHOD_LINKING_PAGE, { paymentMethodSubList });
  }
  // With the bank link switched off, the modal for choosing how to link is passed over and the
  // customer goes straight to the form for typing the account.
  const hasNoChoice = route === Screen.SELECT_LINKING_METHOD_MODAL && !hasBankLink();
  rootNavigation.navigate(hasNoChoice ? Screen.ADD_BANK_ACCOUNT_FORM : route);
}

const countAttempt = () => billAndPaymentDispatch(updateTrustlyFailureCount(1));

function handleLinkClick({ methodId, methodName: title, paymentMethodSubList }: AddOption, url: string) {
  if (methodId === AddMethodId.CHECKING_SAVINGS_ACCOUNT) {
    return sendLinkClick({ url, title }, makePaymentSelectBankOption);
  }
  if (methodId === AddMethodId.CREDIT_OR_DEBIT_CARD) {
    return sendLinkClick({ url, title }, makePaymentAddPCreditDebitCardPage);
  }
  // The opened page for an option with a sublist is the linking page, so that address is reported
  // in place of the route's, which may be undefined here.
  const destination = paymentMethodSubList?.length ? Url.MAKE_PAYMENT_ADD_PAYMENT_METHOD_LINKING_PAGE : url;
  sendLinkClick({ url: destination, title }, makePaymentAddPaymentMethodPage);
}
