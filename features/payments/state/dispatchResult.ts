import { AddMethodId, type AddPaymentData, type FormPages } from "@quarvel/features/payments/model";
import {
  billAndPaymentDispatch as dispatch,
  setAddPaymentData,
  setPaymentAddPaymentMethodBankAccountFormPage,
  setPaymentAddPaymentMethodCardFormPage,
  setPaymentAddPaymentMethodLabels,
} from "./billAndPaymentSlice";

/** Stores what the pages that add a method show. A form stands at the top of the data, or with its option. */
export function dispatchResult(data: AddPaymentData): void {
  const formOf = (form: keyof FormPages, option: AddMethodId) =>
    data[form] ??
    data.paymentMethodPageList?.find(({ methodId }) => methodId === option)?.methodAddSteps?.[form];

  dispatch(setAddPaymentData(data));
  if (data.labels) dispatch(setPaymentAddPaymentMethodLabels(data.labels));
  dispatch(
    setPaymentAddPaymentMethodCardFormPage(formOf("addCardFormPage", AddMethodId.CREDIT_OR_DEBIT_CARD)),
  );
  dispatch(
    setPaymentAddPaymentMethodBankAccountFormPage(
      formOf("addBankAccountFormPage", AddMethodId.CHECKING_SAVINGS_ACCOUNT),
    ),
  );
}
