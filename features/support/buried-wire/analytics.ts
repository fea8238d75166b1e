import {
  AnalyticsManager,
  FlowCodeValues,
  LineOfBusinessValues,
  LinkPosition,
} from "@quarvel/core/analytics";

const BURIED_WIRE_APPOINTMENT_MODAL = {
  friendlyPageName: "myQuarvel Support Buried Wire Appointment Modal Pg",
  locationUrl: "/myquarvelapp/virtual/support/appointment/buriedwire",
  pageFunction: "Support",
  lineOfBusiness: LineOfBusinessValues.HOME_SOLUTIONS,
  flowCode: FlowCodeValues.CASPERY,
};

export const sendPageLoadAnalytics = () => AnalyticsManager.sendRNPageLoad(BURIED_WIRE_APPOINTMENT_MODAL);

export const sendLinkClickAnalytics = (linkName: string, linkDestinationUrl: string) =>
  AnalyticsManager.sendRNLinkClick({ linkName, linkDestinationUrl, linkPosition: LinkPosition.BODY });
