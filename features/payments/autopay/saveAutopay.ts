import { featureFlagsManager } from "@quarvel/core/flags";
import { mayHaveArrived, NotMade } from "@quarvel/core/network";
import { oneAtATime, sendOrLook } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { sendManageAutoPaySubmitEvent } from "@quarvel/features/payments/analytics";
import { getAdbReportingMethodType, isSameMethod } from "@quarvel/features/payments/methods";
import {
  AutoPayEventType,
  type ManageAutoPayAnswer,
  PaymentEventTypes,
  type PaymentSelection,
  termsFor,
  withAnswer,
} from "@quarvel/features/payments/model";
import { retrieveProductDetails, shouldShowTenderTypePromotion } from "@quarvel/features/payments/openers";
import { showNetworkErrorToast, showPaymentToast } from "@quarvel/features/payments/parts";
import { getManageAutoPayData, PaymentRefusal, setAutoPayValue } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  type ManageAutoPayData,
  manageAutoPayDataSelector,
  setManageAutoPayData,
} from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { ToastRecord } from "@quarvel/ui/library/toast";
import { isEnrolledIn, type Label, labelsOf } from "./autopay";

const EVENT_CODES: Record<AutoPayEventType, string> = {
  SETUP: "myQuarvel_PMT_AutoPay_Setup_Submit",
  UPDATE: "myQuarvel_PMT_AutoPay_Update_Submit",
  DEACTIVATE: "myQuarvel_PMT_AutoPay_Deactivate_Submit",
};

/** Also with a close button: the page that may come next has its swipe where the toast lies. */
const TOAST_SECONDS = 5;

export const autopayTermsOf = ({ termsAndConditions }: ManageAutoPayAnswer) =>
  termsFor(termsAndConditions, PaymentEventTypes.AUTOPAY_AND_STORAGE_OF_PAYMENT_METHOD_AUTHORIZATIONS);

/** Changes an account's autopay and tells the outcome. */
export const saveAutopay = oneAtATime(
  async (
    data: ManageAutoPayAnswer,
    event: AutoPayEventType,
    method?: PaymentSelection,
  ): Promise<ServiceResult<AutoPayEventType>> => {
    const { accountNumber, serviceName } = data;
    const toggle = event !== AutoPayEventType.DEACTIVATE;
    const send = () => setAutoPayValue(accountNumber, toggle, autopayTermsOf(data), method);
    // Whether another method has come to pay can't be seen: it may be one that was only typed.
    const [error, answer] = await (isEnrolledIn(data) === toggle
      ? send()
      : sendOrLook({
          name: { thing: `AutoPay ${accountNumber}`, wish: event },
          send,
          look: () => getManageAutoPayData({ selectedAcct: accountNumber, serviceName }),
          isMade: (seen) => isEnrolledIn(seen) === toggle,
        }));
    // Only some of the billing systems tell the enrolment back.
    const isSaved = !error && (answer.autoPayDetails?.enrolled ?? toggle) === toggle;
    sendManageAutoPaySubmitEvent(
      isSaved,
      EVENT_CODES[event],
      method && getAdbReportingMethodType(method),
      false,
    );
    if (!error || mayHaveArrived(error) || error instanceof NotMade) refreshCards();
    if (!isSaved) {
      tellFailure(error, labelsOf(data));
      return [error ?? new Error("The answer does not confirm the change"), undefined];
    }

    const shown = getAppSelector(manageAutoPayDataSelector);
    if (shown?.accountNumber === data.accountNumber) {
      dispatch(setManageAutoPayData(withAnswer(withChange(shown, toggle, method), answer)));
      // The offer for a kind of method ends once that kind pays.
      if (event === AutoPayEventType.UPDATE && shouldShowTenderTypePromotion(shown.serviceIcon)) {
        void retrieveProductDetails(data.accountNumber, true);
      }
    }
    showPaymentToast("success", {
      showCloseButton: false,
      toastCustomTimeout: TOAST_SECONDS,
      ...successToast(event, labelsOf(data)),
    });
    return [undefined, event];
  },
  ({ accountNumber }) => accountNumber,
);

function withChange(
  data: ManageAutoPayData,
  enrolled: boolean,
  method: PaymentSelection | undefined,
): ManageAutoPayData {
  const { paymentMethods = [], autoPayDetails } = data;
  const wasEnrolled = isEnrolledIn(data);
  const profile = method && "profile" in method ? method.profile : undefined;
  const isNew = profile && !paymentMethods.some((each) => isSameMethod(each, profile));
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
  return (featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER") ? newer : classic)[event];
}

function tellFailure(error: Error | undefined, label: Label): void {
  const reason = error instanceof PaymentRefusal ? error.error : undefined;
  showNetworkErrorToast(error, {
    errorTitle: reason?.errorTitle || label("refusedTitle"),
    errorText: reason?.errorMessage || label("refusedText"),
    warningTitle: label("notSavedTitle"),
    warningText: label("notSavedText"),
  });
}
