/*
 * Makes the test ids that the rows, the list, the details and the help line put on their elements,
 * grouped by where they are used. Nearly all of them go through id, which adds the same second
 * part.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * The two parts are joined by an underscore: "button" becomes button_payment_history, the string
 * by which the tests find rows, so another second part here would break them.
 */
const id = (element: string) => getGeneratedTestID(element, "payment_history");

export const paymentsTestIds = {
  paymentButton: id("button"),
  paymentDate: id("date"),
  paymentAmount: id("payment_amount"),
  paymentMethod: id("payment_method"),
};

/** Of the details' rows: of each its heading and its value. */
export const detailTestIds = {
  account: { label: id("modal_account_heading") },
  date: { label: id("modal_date_heading"), value: id("modal_payment_date") },
  method: { label: id("modal_method_heading"), value: id("modal_payment_method_and_last_four") },
  splitType: { value: id("modal_source_code") },
  postedVia: { value: id("modal_preassigned_service_handle") },
};

/**
 * The two error message ids sit on the title and the text of an empty history, not on the failed
 * state.
 */
export const paymentHistoryTestIds = {
  paymentHistoryPage: id("payment_history_page"),
  paymentHistoryTitle: id("payment_history_modal_title"),
  paymentHistoryMessage: id("payment_history_modal_message"),
  paymentErrorMessageTitle: id("payment_history_error_message_title"),
  paymentErrorMessageDescription: id("payment_history_error_message_description"),
  paymentSeeAllButton: id("payment_see_all_button"),
  paymentSeeAllText: id("payment_see_all_text"),
  paymentGetHelpContainer: id("payment_get_help_container"),
  paymentGetHelpButton: id("payment_get_help_button"),
};

/**
 * Handed whole to PaymentDetails as its ids, so the keys have to match what that component takes.
 * The sheet itself uses the first two, which carry a second part of their own.
 */
export const paymentHistoryDetailsModalTestIds = {
  paymentHistoryDetailsModalScrollView: getGeneratedTestID("scroll_view", "payment_history_details_modal"),
  paymentHistoryDetailsModalHeader: getGeneratedTestID(
    "payment_history_modal_title",
    "payment_history_details_modal",
  ),
  dollarSign: id("dollar_sign"),
  amount: id("modal_payment_amount"),
  status: id("payment_status"),
  confirmationHeading: id("modal_confirmation_heading"),
  confirmation: id("payment_confirmation"),
  service: id("modal_service"),
  accountNumber: id("payment_account_number"),
};
