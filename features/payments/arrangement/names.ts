/*
 * Declares the route parameters of the arrangement screens and merges them into the frame's
 * Screens interface under the screens' names.
 */
import type { CalendarDay } from "@quarvel/core/utils/pure";

export interface ArrangementParams {
  accountNumber: string;
  billDueDate: CalendarDay;
  /** The latest day that may be asked for. */
  maxDate: CalendarDay;
}

/**
 * The declined screen splits the added day off again and passes the rest on with a newly chosen
 * one.
 */
interface RequestParams extends ArrangementParams {
  requestedPaymentDate: CalendarDay;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    PaymentArrangementFlowStack: ArrangementParams;
    PaymentArrangementDateModal: ArrangementParams;
    PaymentArrangementDeclinedModal: RequestParams;
    PaymentArrangementApprovedModal: RequestParams;
    PaymentArrangementConfirmationScreen: RequestParams;
  }
}
