import {
  AnalyticsManager,
  FlowCodeValues,
  LineOfBusinessValues,
  LinkPosition,
} from "@quarvel/core/analytics";
import { formResponseStatus } from "@quarvel/features/home-network/analytics";

const page = (name: string, path: string) => ({
  friendlyPageName: `myQuarvel Support ${name} Pg`,
  locationUrl: `/myquarvelapp/virtual/support/appointment/${path}`,
});

export const Pages = {
  TECH_APPT_INFO: page("Appointment Info", "info"),
  APPOINTMENT_DETAILS: page("Appointment Details", "details"),
  RESCHEDULE_APPOINTMENT: page("Reschedule Appointment", "reschedule"),
  RESCHEDULE_APPOINTMENT_ERROR: page("Reschedule Appointment Error", "reschedule/error"),
  APPOINTMENT_CONFIRMATION: page("Appointment Confirmation", "reschedule/confirmation"),
  CANCEL_CONFIRMATION_MODAL: page("Cancel Appointment Confirmation", "cancel/confirmation"),
  CANCEL_APPOINTMENT_ERROR_MODAL: page("Cancel Appointment Error", "cancel/error"),
};
type Page = ReturnType<typeof page>;

export const EventCode = {
  reschedule: "myQuarvel_Support_Appointment_Reschedule_Submit",
  cancel: "myQuarvel_Support_Appointment_Cancel_Submit",
} as const;

export function sendPageLoadAnalytics(shown: Page): void {
  AnalyticsManager.sendRNPageLoad({
    ...shown,
    pageFunction: "Support",
    lineOfBusiness: LineOfBusinessValues.HOME_SOLUTIONS,
    flowCode: FlowCodeValues.CASPERY,
  });
}

const linkTo = (destination: Page, linkName = "") => ({
  linkName,
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: destination.locationUrl,
});

export function sendLinkClickAnalytics(linkName: string | undefined, destination: Page): void {
  AnalyticsManager.sendRNLinkClick(linkTo(destination, linkName));
}

interface Outcome {
  isSuccess: boolean;
  eventCode: string;
  data: { appointmentType: string; appointmentStatus?: string; appointmentWindow?: string };
}

export function sendEventAnalytics(
  linkName: string | undefined,
  destination: Page,
  { isSuccess, eventCode, data }: Outcome,
): void {
  AnalyticsManager.sendRNFormResponse({
    ...linkTo(destination, linkName),
    ...formResponseStatus(isSuccess),
    eventCode,
    optionalData: data,
  });
}
