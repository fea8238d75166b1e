/*
 * Sends a typed payment method to the service, reports the outcome to analytics, and brings the
 * store and the customer up to date. `useMethodForm` awaits `onSubmitAddPaymentMethod` first, then
 * passes its result to `updateNewPaymentMethod`, or its error to `handleAddPaymentMethodError`.
 * Service errors travel as the first element of a pair. Whether a name was given decides between
 * storing the method and having it checked for this one use.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { mayHaveArrived } from "@quarvel/core/network";
import { getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type AddFlow, individualId } from "@quarvel/features/payments/add-flow";
import { pageModelOf, sendAddPaymentMethodSaveSubmitEvent } from "@quarvel/features/payments/analytics";
import {
  type AddMethodAnswer,
  FlowID,
  PaymentEventTypes,
  type PaymentSelection,
  PaymentStatus,
  type TypedMethod,
  termsFor,
} from "@quarvel/features/payments/model";
import { showNetworkErrorToast } from "@quarvel/features/payments/parts";
import { addPaymentMethod } from "@quarvel/features/payments/service";
import {
  addPaymentDataSelector,
  billAndPaymentAddPaymentMethodLabelsSelector,
  clearRewardPointsData,
  billAndPaymentDispatch as dispatch,
  paymentMethodsDataSelector,
  setNewPaymentMethod,
  setRewardCardDetails,
  setRewardOfferDetails,
  setShowInfoDialogBanner,
} from "@quarvel/features/payments/state";
import { reloadStoredMethods } from "@quarvel/features/payments/stored-methods";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { OPENER_URLS } from "../leaveAddFlow";
import { text } from "../texts";
import { storeMethod } from "./storeMethod";

export interface AddedMethod {
  selection: PaymentSelection;
  answer: AddMethodAnswer;
}

/** Has the method checked, and stored when it is given a name. */
export async function onSubmitAddPaymentMethod(
  flow: AddFlow,
  method: TypedMethod,
  paymentMethodName: string | undefined,
): Promise<ServiceResult<AddedMethod>> {
  // Only undefined means "do not store". An empty name would still count as a wish to store, so
  // callers must not use one for a method meant for a single use.
  const storePayment = paymentMethodName !== undefined;
  const { termsAndConditions, labels } = getAppSelector(addPaymentDataSelector) ?? {};
  const terms = termsFor(termsAndConditions, PaymentEventTypes.STORAGE_OF_PAYMENT_METHOD_AUTHORIZATION);
  // The agreement is sent only with a method to be stored, and only if terms for storage were
  // found; otherwise the field stays undefined.
  const agreement =
    storePayment && terms ? { tncId: terms.tncId, customerAgreement: terms.customerAgreement } : undefined;
  const { accountNumber, flowType, totalAmount } = flow;
  // The list that the opener handed to the flow goes before the one in the store. `storeMethod`
  // needs it to tell the new method from those that were there already; with neither list it gets
  // an empty one.
  const listed = flow.methods ?? getAppSelector(paymentMethodsDataSelector(accountNumber))?.paymentMethods;

  const request = {
    ...method,
    accountNumber,
    flowType,
    totalAmount,
    storePayment,
    paymentMethodName,
    termsAndConditions: agreement,
  };
  // Storing goes through `storeMethod`, which can look among the stored methods when the answer is
  // lost. A method that is not stored leaves no such trace, so it goes straight to the service.
  const [error, answer] = await (storePayment
    ? storeMethod(request, listed ?? [])
    : addPaymentMethod(request, individualId()));

  const isCard = "creditOrDebitCard" in method;
  // Reported ahead of the error's return, so that failures are counted too. `isStored` is true
  // only if storing was asked for and no error came back.
  sendAddPaymentMethodSaveSubmitEvent({
    status: error ? PaymentStatus.ERROR : PaymentStatus.SUCCESSFUL,
    linkName: labels?.addPaymentButtonTitle,
    paymentMethod: isCard ? "Credit_Debit_Card" : "Checking_Savings",
    isStored: storePayment && !error,
    linkDestinationUrl: OPENER_URLS[flow.flowID],
    page: pageModelOf(isCard ? "MAKE_PAYMENT_ADD_CREDIT_DEBIT_CARD" : "MAKE_PAYMENT_ADD_BANK_ACCOUNT"),
    isRewardsEligible: answer && rewardsInfoOf(answer)?.rewardsEligible,
    template: flow.analytics,
  });
  if (error) return [error, undefined];
  // A stored method is passed on as its profile. Without a profile, or when nothing was to be
  // stored, the selection is the method as it was typed.
  const selection = storePayment && answer.profile ? { profile: answer.profile } : method;
  return [undefined, { selection, answer }];
}

const rewardsInfoOf = (answer: AddMethodAnswer) => answer.profile?.rewardsInfo ?? answer.rewardsInfo;

/**
 * Puts the method's points in place of the last card's. One that was not stored holds its whole number: that goes
 * to the opener by `onSuccess` alone, and never through the store.
 */
export function updateNewPaymentMethod({ selection, answer }: AddedMethod): void {
  const rewardsInfo = rewardsInfoOf(answer);
  const offer = answer.profile?.rewardsPointsDetails?.content ?? answer.rewardsPointsDetails?.content;
  // Clearing has to come first: a method without rewards or without an offer sets nothing below,
  // and the previous card's points would stay on show. Done last, it would wipe what was just set.
  dispatch(clearRewardPointsData());
  if (rewardsInfo) dispatch(setRewardCardDetails(rewardsInfo));
  if (offer) dispatch(setRewardOfferDetails(offer));
  dispatch(setShowInfoDialogBanner("profile" in selection));
  if ("profile" in selection) dispatch(setNewPaymentMethod(selection));
}

/** Says why in the server's words, else in those of the page. */
export function handleAddPaymentMethodError(error: Error, flow: AddFlow, isToBeStored: boolean): void {
  // Without an answer it may be stored all the same, and the list under the form has to show that.
  const mayBeStored = isToBeStored && mayHaveArrived(error);
  // The change is noted for each flow, but the list is loaded again only where the flow was opened
  // to manage stored methods. The reload is not awaited, so the toast does not wait for it.
  if (mayBeStored) {
    realTimeUpdateService.noteChange();
    if (flow.flowID === FlowID.MANAGE_PAYMENT_METHODS) void reloadStoredMethods(flow.accountNumber);
  }

  const labels = getAppSelector(billAndPaymentAddPaymentMethodLabelsSelector);
  const label = labelsOver(text, "addMethod", labels);
  // Title and description fall back separately: if the server sends a title but an empty
  // description, its title is shown with the page's own message.
  const declined = labels.toasts?.paymentWasDeclined;
  showNetworkErrorToast(error, {
    errorTitle: declined?.title || label("addPaymentFailedTitle"),
    errorText: declined?.description || label("addPaymentFailedMessage"),
    warningTitle: text("PaymentGeneralErrorToast.title"),
    warningText: text("PaymentGeneralErrorToast.text"),
    openTitle: text(mayBeStored ? "addMethod.unsureTitle" : "PaymentGeneralErrorToast.title"),
    openText: mayBeStored
      ? text("addMethod.unsureText", { save: label("addPaymentButtonTitle") })
      : text("PaymentGeneralErrorToast.text"),
  });
}
