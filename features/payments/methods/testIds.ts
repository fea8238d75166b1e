/*
 * Builds the test ids of the method row and of the method list in one place, so that components
 * and tests use the same text.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * The second argument keeps equal names apart: "with_points_subtext" exists both in the row and in
 * the list.
 */
const inRow = (name: string) => getGeneratedTestID(name, "PaymentMethodSelection");
const inList = (name: string) => getGeneratedTestID(name, "PaymentMethods");

export const paymentsTestIds = {
  paymentMethodLinkTestID: inRow("payment_method_link_testID"),
  paymentMethodLabelTestID: inRow("payment_method_label"),
  paymentMethodNameTestID: inRow("payment_method_name"),
  expiredCardTextTestID: inRow("expired_card_text"),
  withPointsSubtextTestID: inRow("with_points_subtext"),
  selectPaymentMethodLabelTestID: inRow("select_payment_method_label"),
};

/**
 * For use inside this folder; the index hands out the other two maps.
 */
export const listTestIds = {
  selectPaymentMethodTestId: inList("select_payment_method_testID"),
  methodNameTestId: inList("methodName_testID"),
  methodSubTestTestId: inList("methodSubTest_testID"),
  withPointsSubtextTestId: inList("with_points_subtext"),
  paymentMethodCloseButtonTestId: inList("closeButton"),
};

export const paymentMethodsTestIds = createIdsMap(["submitAddPaymentMethod"], "PaymentMethods");
