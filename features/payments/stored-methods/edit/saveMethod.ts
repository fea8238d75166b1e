import { mayHaveArrived } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { AutopayToggled, PaymentMethodType, type Terms } from "@quarvel/features/payments/model";
import { showNetworkErrorToast, showPaymentToast } from "@quarvel/features/payments/parts";
import { addUpdateCardOnFile, editPaymentMethodData } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch as dispatch, setAutopayOffers } from "@quarvel/features/payments/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { reportSave, reportStoredMethodsPage } from "../analytics";
import { type Label, reloadStoredMethods, type StoredMethod } from "../storedMethods";
import type { MethodValues } from "./editRules";

interface MethodEdit {
  accountNumber: string;
  method: StoredMethod;
  values: MethodValues;
  addToAutopay: boolean;
  terms?: Terms;
  /** There when the card is also to be kept on file. */
  cardOnFileTerms?: Terms;
  label: Label;
  isNewerLook: boolean;
}

/** Saves an edit, tells the outcome, and after a success reads the list again. */
export const saveMethod = oneAtATime(
  async (edit: MethodEdit): Promise<ServiceResult<object>> => {
    const result = await editPaymentMethodData(updateOf(edit));
    const [error] = result;
    const enrollAutoPayFlag = edit.addToAutopay ? AutopayToggled.OPT_IN : AutopayToggled.OPT_OUT;
    reportSave(edit.label("editPaymentMethodSaveHeaderLabel"), error, { enrollAutoPayFlag });
    if (error) {
      tellFailure(edit, error);
      if (mayHaveArrived(error)) void refreshPages(edit);
    } else await finish(edit);
    reportStoredMethodsPage();
    return result;
  },
  ({ method }) => method.paymentMethodId,
);

function updateOf({ accountNumber, method, values, addToAutopay, terms, cardOnFileTerms: cof }: MethodEdit) {
  const { paymentMethodName: newName, ...ccInfo } = values;
  const { methodType } = method;
  return {
    selectedAcct: accountNumber,
    paymentMethodName: method.methodName,
    oldPaymentMethodInfo: method.paymentMethodInfo,
    newPaymentMethodInfo: methodType === PaymentMethodType.CARD ? { methodType, ccInfo } : { methodType },
    paymentMethodId: method.paymentMethodId,
    enrollAutopay: addToAutopay || undefined,
    newPaymentMethodName: newName,
    tncId: terms?.tncId,
    customerAgreement: terms?.customerAgreement,
    termsAndConditionsCof: cof && { tncId: cof.tncId, customerAgreement: cof.customerAgreement },
  };
}

async function finish(edit: MethodEdit) {
  const { accountNumber, method, addToAutopay, label, isNewerLook } = edit;
  showPaymentToast("success", {
    title: label(isNewerLook ? "toasts.paymentMethodUpdatedToastZidarudu.title" : "successToastTitle"),
    text: label("successToastMessageUpdate"),
    // Also with a close button: it would else lie over the foot of every page that comes next.
    toastCustomTimeout: 5,
  });
  if (addToAutopay) dispatch(setAutopayOffers({ accountNumber, autoPayMethodId: method.paymentMethodId }));
  await keepOnFile(edit);
  await refreshPages(edit);
}

async function keepOnFile({ accountNumber, values, cardOnFileTerms: cof, label }: MethodEdit) {
  if (!cof) return;
  const [error] = await addUpdateCardOnFile(
    accountNumber,
    cof.tncId,
    cof.customerAgreement,
    undefined,
    values.paymentMethodName,
  );
  if (error)
    showPaymentToast("warning", {
      title: label(mayHaveArrived(error) ? "perhapsOnFile" : "notKeptOnFile"),
      text: label("keepOnFileLater"),
      // With a time of its own it outlasts the page, which closes now.
      toastCustomTimeout: 10,
    });
}

/** After a lost answer, too: they show whether the change was made. */
function refreshPages({ accountNumber, addToAutopay, isNewerLook }: MethodEdit): Promise<void> {
  if (isNewerLook) void realTimeUpdateService.invokeRefresh(UpdateTriggers.BILL_PAY_STATUS_CHANGED);
  if (addToAutopay) void realTimeUpdateService.invokeRefresh(UpdateTriggers.AUTOPAY_OCCURRED);
  return reloadStoredMethods(accountNumber);
}

function tellFailure({ label, isNewerLook }: MethodEdit, error: Error) {
  // Without a look at the list, nobody knows what has become of a change that wasn't refused.
  showNetworkErrorToast(error, {
    errorTitle: label(
      isNewerLook ? "toasts.somethingWentWrongCantUpdatePaymentToastZidarudu.title" : "errorToastTitle",
    ),
    errorText: label("errorToastMessageUpdate"),
    openTitle: label(
      isNewerLook ? "toasts.somethingWentWrongTryAgainInAFewMinToastZidarudu.title" : "warningToastTitle",
    ),
    // The newer title says it already.
    openText: isNewerLook ? "" : label("warningToastMessagePeriod"),
  });
}
