/*
 * Declares the screens of the add-payment flow and their parameters, so that the compiler can
 * check navigation to them; nothing here runs.
 */
import type { AddOption, FlowID } from "@quarvel/features/payments/model";
import type { Nested } from "@quarvel/frame/navigation/screens";

export interface SelectPaymentMethodParams {
  accountNumber: string;
  flowID: FlowID;
}

/**
 * Merges into the Screens interface of the named module. Each name in the nested union also has an
 * entry of its own below, where undefined marks a screen without parameters.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    AddPaymentStackScreen: Nested<
      | "makePaymentAddPaymentMethod"
      | "makePaymentAddPaymentMethodLinkingPage"
      | "selectLinkingMethodModal"
      | "makePaymentAddCreditDebitCard"
      | "makePaymentAddBankAccount"
      | "makePaymentAddBankAccountLoadingPage"
      | "payWithBankAccountModal"
      | "makePaymentAddPaymentMethodError"
      | "selectPaymentMethodPage"
    >;
    makePaymentAddPaymentMethod: undefined;
    makePaymentAddPaymentMethodLinkingPage: { paymentMethodSubList: AddOption[] };
    selectLinkingMethodModal: undefined;
    makePaymentAddCreditDebitCard: undefined;
    makePaymentAddBankAccount: undefined;
    makePaymentAddBankAccountLoadingPage: undefined;
    payWithBankAccountModal: undefined;
    makePaymentAddPaymentMethodError: undefined;
    selectPaymentMethodPage: SelectPaymentMethodParams;
  }
}
