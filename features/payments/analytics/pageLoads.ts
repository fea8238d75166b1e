/*
 * Reports page loads for payments and keeps the figures that the make-payment reports share. The
 * senders here end in sendPaymentPageLoad, which adds the event type and, behind a feature flag,
 * the account number. storeAnalyticsMakePaymentPageParams has to run before
 * sendMakePaymentPageLoadUpdated, which reads its figures back from the store.
 */
import {
  AdobeReportingEvents,
  analyticsHandler,
  EVENTS,
  focusBan,
  type OptionalData,
  type PageModel,
} from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import {
  type OneClickPaymentData,
  PaymentMethodType,
  type SelectedAccount,
} from "@quarvel/features/payments/model";
import {
  billAndPaymentAnalyticsMakePaymentPageParamsSelector,
  billAndPaymentDispatch,
  billAndPaymentSelectedAccountSelector,
  manageAutoPayDataSelector,
  setAnalyticsMakePaymentPageParams,
} from "@quarvel/features/payments/state";
import { asFlag } from "./asFlag";
import {
  makePaymentMethodSelectionPage,
  makePaymentPage,
  manageAutoPayModalPage,
  type PaymentPage,
  pageModelOf,
} from "./vocabulary";

/**
 * Typed as plain strings so that includes accepts a methodType of any value.
 */
const STORED_TYPES: string[] = [PaymentMethodType.CARD, PaymentMethodType.BANKACCOUNT];

/**
 * Replaces the stored figures using the given account. An account that is not past due gets "0.00"
 * even if it carries a past-due amount; one that is past due without such an amount gets the full
 * amount due. The stored-profile flag needs at least one card or bank account among the methods,
 * so a missing list gives false.
 */
export function storeAnalyticsMakePaymentPageParams(
  data: OneClickPaymentData,
  account: SelectedAccount,
): void {
  const amountDue = account.amount?.amountDue;
  const amountPastDue =
    account.paymentAmountDetails?.amountPastDue ?? account.accountBalanceSummaryDetails?.amountPastDue;
  billAndPaymentDispatch(
    setAnalyticsMakePaymentPageParams({
      paymentPastDueFlag: Boolean(account.isPastDue),
      paymentAmountTotalCurrentDue: amountDue,
      paymentAmountPastDue: account.isPastDue ? (amountPastDue ?? amountDue) : "0.00",
      paymentProfileStoredFlag: Boolean(
        data.paymentMethods?.some(({ methodType }) => STORED_TYPES.includes(methodType)),
      ),
      profileStoredFlag: false,
      autoPayFlag: Boolean(account.isAutoPay),
    }),
  );
}

/**
 * The default applies to an explicit undefined as well, so callers that have no account number
 * fall back to the account selected in the store.
 */
export function sendPaymentPageLoad(
  page: PageModel,
  optionalData?: OptionalData,
  accountNumber = getAppSelector(billAndPaymentSelectedAccountSelector)?.accountNumber,
): void {
  const sendsFocusBan = featureFlagsManager.getFeatureFlag("SVC_MAS_MORVASK_SEND_FOCUSBAN");
  // The event type and account number come after the caller's data and so win over equal keys.
  // With the feature flag off, the account key is left out altogether.
  const data = {
    ...optionalData,
    [EVENTS]: AdobeReportingEvents.PAGE_LOAD,
    ...(sendsFocusBan && { [focusBan]: accountNumber }),
  };
  analyticsHandler.pageLoad(data, undefined, undefined, undefined, page);
}

export function sendMakePaymentPageLoadUpdated(): void {
  const params = getAppSelector(billAndPaymentAnalyticsMakePaymentPageParamsSelector);
  sendPaymentPageLoad(makePaymentPage, {
    paymentAmountPastDue: params.paymentAmountPastDue,
    paymentAmountTotalCurrentDue: params.paymentAmountTotalCurrentDue,
    paymentPastDueFlag: asFlag(params.paymentPastDueFlag),
    paymentProfileStoredFlag: asFlag(params.paymentProfileStoredFlag),
    autoPayFlag: asFlag(params.autoPayFlag),
  });
}

export const sendMakePaymentMethodSelectionPageLoad = (accountNumber: string): void =>
  sendPaymentPageLoad(makePaymentMethodSelectionPage, undefined, accountNumber);

export const sendManageAutoPayPageLoad = (): void =>
  sendPaymentPageLoad(
    manageAutoPayModalPage,
    undefined,
    getAppSelector(manageAutoPayDataSelector)?.accountNumber,
  );

/** Of a payment's own pages the account is known. */
export function sendAnalyticsPageLoad(page: PaymentPage | undefined, accountNumber?: string): void {
  // An undefined page, as routeNameToPageType gives for an unmapped route, sends nothing.
  if (page) sendPaymentPageLoad(pageModelOf(page), undefined, accountNumber);
}
