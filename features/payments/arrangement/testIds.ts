/*
 * Builds the test ids of the pay-later screens and their calendar, grouped by the part of the flow
 * they mark. Most groups share a small helper that fixes the component name, so an id is spelled
 * by its element alone.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * Takes the arguments in the opposite order to getGeneratedTestID: confirmation("title") becomes
 * getGeneratedTestID("title", "payment_arrangement_confirmation").
 */
const of = (component: string) => (element: string) => getGeneratedTestID(element, component);

const confirmation = of("payment_arrangement_confirmation");
const request = of("payment_arrangement_request");
const declined = of("payment_arrangement_declined");
const calendar = of("FullScreenCalendar");

export const arrangeDateInputFieldTestId = getGeneratedTestID("date_input_field", "payment_arrangement");

export const paymentArrangementConfirmationTestIds = {
  scrollview: confirmation("scrollview"),
  title: confirmation("title"),
  pictogram: confirmation("pictogram"),
  requestedDate: confirmation("requested_date"),
  descriptionText: confirmation("description_text"),
  confirmationCta: confirmation("confirmation_cta"),
};

export const paymentArrangementRequestTestIds = {
  requestTitle: request("title"),
  requestDescriptionText: request("description_text"),
};

/**
 * The title and body are built with the request component's name; the modal alone has a component
 * name of its own.
 */
export const paymentArrangementPopUpModalTestIds = {
  popUpModal: getGeneratedTestID("modal", "payment_arrangement_pop_up_modal"),
  popUpTitle: request("pop_up_title"),
  bodyText: request("body_text"),
};

export const paymentArrangementDeclinedTestIds = {
  declinedSubTitle: declined("declined_sub_title"),
  confirmPaymentDate: declined("declined_save_button"),
};

export const calendarTestIds = { modal: calendar("modal"), saveButton: calendar("save_button") };
