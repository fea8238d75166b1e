/*
 * Changes an account's autopay on the server and brings the app into line with the outcome. The
 * wish goes through sendOrLook, which gets a way to send it, a way to look the account up and a
 * test for whether the change shows. A failure chooses its refreshes by its fate and ends in a
 * toast. A success is recorded first, then the cards, the store and the toast follow. The expected
 * state is built in one place, for the record and the store alike.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { failureFate, NotConfirmed } from "@quarvel/core/network";
import { oneAtATime, sendOrLook } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { sendManageAutoPaySubmitEvent } from "@quarvel/features/payments/analytics";
import {
  getAdbReportingMethodType,
  isSameMethod,
  type MethodChoice,
} from "@quarvel/features/payments/methods";
import {
  AutoPayEventType,
  isEnrolledIn,
  type ManageAutoPayAnswer,
  PaymentEventTypes,
  termsFor,
  withAnswer,
} from "@quarvel/features/payments/model";
import { retrieveProductDetails, shouldShowTenderTypePromotion } from "@quarvel/features/payments/openers";
import { showNetworkErrorToast, showPaymentToast } from "@quarvel/features/payments/parts";
import {
  autopayThing,
  doubtAutopay,
  getManageAutoPayData,
  keepAutopay,
  PaymentRefusal,
  setAutoPayValue,
} from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  type ManageAutoPayData,
  manageAutoPayDataSelector,
  setManageAutoPayData,
} from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { ToastRecord } from "@quarvel/ui/library/toast";
import { type Label, labelsOf, showsChange } from "./autopay";
import { followAutoPay, refreshAutoPayData } from "./useAutoPayData";

/**
 * Keyed by the event type, so a new kind of event doesn't compile until it has a code.
 */
const EVENT_CODES: Record<AutoPayEventType, string> = {
  SETUP: "myQuarvel_PMT_AutoPay_Setup_Submit",
  UPDATE: "myQuarvel_PMT_AutoPay_Update_Submit",
  DEACTIVATE: "myQuarvel_PMT_AutoPay_Deactivate_Submit",
};

/** Also with a close button: the page that may come next has its swipe where the toast lies. */
const TOAST_SECONDS = 5;

export const autopayTermsOf = ({ termsAndConditions }: ManageAutoPayAnswer) =>
  termsFor(termsAndConditions, PaymentEventTypes.AUTOPAY_AND_STORAGE_OF_PAYMENT_METHOD_AUTHORIZATIONS);

/** Has autopay charge a method, or turns it off without one, and tells the outcome. */
export const saveAutopay = oneAtATime(
  async (
    data: ManageAutoPayData,
    event: AutoPayEventType,
    method?: MethodChoice,
  ): Promise<ServiceResult<AutoPayEventType>> => {
    const { accountNumber, requestName: serviceName } = data;
    // The wish is part of the name, so turning autopay off and choosing either of two stored
    // methods count as different requests for the same account.
    const [error, answer] = await sendOrLook({
      name: { thing: autopayThing(accountNumber), wish: method ? nameOf(method) : "off" },
      send: () => send(data, method),
      look: () => getManageAutoPayData({ selectedAcct: accountNumber, serviceName }),
      before: data,
      // Turning off passes no wished method, which showsChange takes as wanting no enrolment: an
      // answer with enrolled true gives false, one with enrolled false gives true.
      isMade: (seen, before) => showsChange(seen, method?.displayed, before),
    });
    // Stands before the branch so that failed attempts are reported too.
    sendManageAutoPaySubmitEvent(
      !error,
      EVENT_CODES[event],
      method && getAdbReportingMethodType(method.selection),
      false,
    );
    if (error) {
      const fate = failureFate(error);
      // What wasn't seen may still be made.
      if (fate === "unknown" || fate === "notMade") refreshCards();
      if (fate === "refused" && !method) doubtAutopay(accountNumber);
      // Not awaited, like the other refreshes here: the toast and the caller's result don't wait
      // for them.
      if (fate === "refused") void followAutoPay(accountNumber);
      if (fate === "unknown") void refreshAutoPayData();
      tellFailure(error, event, labelsOf(data));
      return [error, undefined];
    }

    // Has to come before the refreshes below, whose answers may still show the old autopay.
    keepSaved(data, method);
    refreshCards();
    showChange(accountNumber, event, method, answer);
    // The event's own toast is spread last and overrides these defaults: the classic SETUP toast
    // stays for 10 instead of 5.
    showPaymentToast("success", {
      showCloseButton: false,
      toastCustomTimeout: TOAST_SECONDS,
      ...successToast(event, labelsOf(data)),
    });
    return [undefined, event];
  },
  ({ accountNumber }) => accountNumber,
);

/** Of a method that isn't stored no more than the kind and the last digits. */
const nameOf = ({ displayed: { paymentMethodId, methodType, shortCardNumber } }: MethodChoice) =>
  paymentMethodId ?? `${methodType} ${shortCardNumber}`;

async function send(
  data: ManageAutoPayAnswer,
  method: MethodChoice | undefined,
): Promise<ServiceResult<Partial<ManageAutoPayAnswer>>> {
  const toggle = Boolean(method);
  const result = await setAutoPayValue(data.accountNumber, toggle, autopayTermsOf(data), method?.selection);
  // Only some of the billing systems tell the enrolment back.
  const isDenied = (result[1]?.autoPayDetails?.enrolled ?? toggle) !== toggle;
  // An answer that is silent about enrolment counts as agreement, as toggle stands in for it.
  // Asking for true and reading false turns a seeming success into NotConfirmed. A failed result
  // has no answer to compare and passes through unchanged.
  return isDenied ? [new NotConfirmed(), undefined] : result;
}

/** Billing may say for a while that nothing was saved. */
function keepSaved(before: ManageAutoPayData, method: MethodChoice | undefined): void {
  const { accountNumber } = before;
  keepAutopay(accountNumber, Boolean(method), {
    // When showsChange can't tell, a changed id decides. For a typed card on an account that was
    // already enrolled with method A, an answer naming B counts as made, while one naming A or no
    // method doesn't.
    isMade: (seen) =>
      showsChange(seen, method?.displayed, before) ??
      Boolean(seen.autoPayMethodId && seen.autoPayMethodId !== before.autoPayMethodId),
    lay: (seen) => withChange(seen, method),
    askAgain: () => followAutoPay(accountNumber),
  });
}

/** For the pages that show this account's autopay now. */
function showChange(
  accountNumber: string,
  event: AutoPayEventType,
  method: MethodChoice | undefined,
  answer: Partial<ManageAutoPayAnswer>,
): void {
  const shown = getAppSelector(manageAutoPayDataSelector);
  // By the time the request ends, the store may hold another account or none, and this change
  // mustn't be written over it.
  if (shown?.accountNumber !== accountNumber) return;
  dispatch(setManageAutoPayData(withAnswer(withChange(shown, method), answer)));
  // Only now is it known whether the open bill is still to be paid by hand.
  if (event === AutoPayEventType.SETUP) void refreshAutoPayData();
  // The offer for a kind of method ends once that kind pays.
  if (event === AutoPayEventType.UPDATE && shouldShowTenderTypePromotion(shown.serviceIcon))
    void retrieveProductDetails(accountNumber, true);
}

/**
 * Returns a copy of the data as it should look once the wish is fulfilled; the input and its list
 * of methods stay untouched.
 */
function withChange<Data extends ManageAutoPayAnswer>(data: Data, method: MethodChoice | undefined): Data {
  const { paymentMethods = [], autoPayDetails } = data;
  const wasEnrolled = isEnrolledIn(data);
  const enrolled = Boolean(method);
  // Undefined when autopay is turned off, and also when the selection carries no profile; either
  // way the method id and the saved method are cleared below.
  const profile = method && "profile" in method.selection ? method.selection.profile : undefined;
  const isNew = profile && !paymentMethods.some((each) => isSameMethod(each, profile));
  // Details survive only a change from one method to another; otherwise they shrink to the
  // enrolled flag, so nothing of the former state lingers. A typed method has no id, so
  // autoPayMethodId becomes undefined and enrolledMethodOf falls back on savedMethod. A method not
  // yet listed goes to the front.
  return {
    ...data,
    autoPayDetails: enrolled && wasEnrolled ? autoPayDetails : { enrolled },
    autoPayMethodId: profile?.paymentMethodId,
    savedMethod: profile,
    paymentMethods: isNew ? [profile, ...paymentMethods] : paymentMethods,
  };
}

function refreshCards(): void {
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.AUTOPAY_OCCURRED);
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
}

function successToast(event: AutoPayEventType, label: Label): ToastRecord {
  // The same label is the title in the newer set and the text in the classic one.
  const updated = label("autoPayPaymentUpdatedToastMessage");
  const newer = {
    SETUP: {
      title: label("autoPaySetupToastTitle"),
      text: label("autoPaySetupToastMessage"),
      showCloseButton: true,
    },
    UPDATE: { title: updated },
    DEACTIVATE: { title: label("autoPayCancelToastMessage") },
  };
  const classic = {
    SETUP: { title: label("autoPayTurnedOnToastTitle"), toastCustomTimeout: 10, bottomTabBarHeight: 0 },
    UPDATE: { title: label("autoPayUpdateToastTitle"), text: updated, showCloseButton: true },
    DEACTIVATE: {
      title: label("autoPayTurnedOffToastTitle"),
      text: label("autoPayTurnedOffToastToastSubTitle"),
    },
  };
  // The flag is read at each call, so a switch applies from the next toast on.
  return (featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER") ? newer : classic)[event];
}

function tellFailure(error: Error, event: AutoPayEventType, label: Label): void {
  // Only a PaymentRefusal brings texts of its own. They are joined with || below, so an empty
  // title or message gives way to the label as well.
  const reason = error instanceof PaymentRefusal ? error.error : undefined;
  showNetworkErrorToast(error, {
    errorTitle: reason?.errorTitle || label("refusedTitle"),
    errorText:
      reason?.errorMessage ||
      label(event === AutoPayEventType.DEACTIVATE ? "notTurnedOffText" : "refusedText"),
    warningTitle: label("refusedTitle"),
    warningText: label("notChangedText"),
    openTitle: label("notSavedTitle"),
    openText: label("notSavedText"),
  });
}
