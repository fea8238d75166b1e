import { getGeneratedTestID as id } from "@quarvel/core/utils/pure";

export const paymentsTestIds = {
  selectPaymentMethod: id("select_payment_method", "payments"),
  methodName: id("method_name", "payments"),
  methodSubtitle: id("method_subtitle", "payments"),
  methodExpiration: id("method_expiration", "payments"),
  methodType: id("method_type", "payments"),
  addPaymentMethod: id("add_payment_method", "payments"),
  addPaymentMethodLink: id("add_payment_method_link", "payments"),
  threeDots: id("three_dots_button", "payments"),
  modalEditOption: id("modal_edit_option", "payments"),
  modalDeleteOption: id("modal_delete_option", "payments"),
};

const [BANK, CARD] = ["EditBankAccountForm", "EditCreditCardForm"];

export const editFormTestIds = {
  editBankAccountNumber: id("bank_account_number", BANK),
  editRoutingNumber: id("routing_number", BANK),
  editPaymentMethodName: id("payment_method_name", BANK),
  editBankAccountForm: id("edit_credit_card_form", BANK),
  editDisabledBankAccountFields: id("disabled_form_fields", BANK),
  editBankCheckbox: id("edit_bank_checkbox", BANK),
  editCardNumber: id("card_number", CARD),
  editExpires: id("expires", CARD),
  editSecurityCode: id("security_code", CARD),
  editZipCode: id("zip_code", CARD),
  editCreditCardPaymentMethodName: id("payment_method_name", CARD),
  editCreditCardForm: id("edit_credit_card_form", CARD),
  editDisabledCreditCardFields: id("disabled_form_fields", CARD),
  editCreditCheckbox: id("edit_credit_checkbox", CARD),
};
