/*
 * Turns events of the Wi-Fi settings page into analytics calls. Link clicks are only looked up
 * here, in the data that the caller hands over, and returned; page load, display and form results
 * are sent directly. The reports of a save and of the guest switch meet in one sender, so they
 * share position, URL and status fields.
 */
import { AnalyticsManager, type LinkClick, LinkPosition } from "@quarvel/core/analytics";
import { domivoAnalytics, formResponseStatus } from "@quarvel/features/home-network/analytics";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import type { ManageWifiAnalytics } from "./names";

const pageName = "myQuarvel Native Support WiFi Manage Pg";
const pageUrl = "/myquarvelapp/virtual/support/wifi/manage";

const ManageWifiEventCodes = {
  GUEST_WIFI_CREATE_SUBMIT: "myQuarvel_Native_SVCS_WiFi_Guest_Create_Submit",
  EDIT_WIFI_SUBMIT: "myQuarvel_Native_SVCS_WiFi_Edit_Submit",
  GUEST_TOGGLE_ON_SUBMIT: "myQuarvel_Native_SVCS_WiFi_Guest_ToggleOn_Submit",
  GUEST_TOGGLE_OFF_SUBMIT: "myQuarvel_Native_SVCS_WiFi_Guest_ToggleOff_Submit",
  MANAGE_WIFI_DISPLAY: "myQuarvel_Native_SVCS_Internet_System_ManageWiFi_Display",
} as const;

export function getLinkClickObj(
  kind: "edit" | "share",
  { guest, frequency }: Pick<WifiNetwork, "guest" | "frequency">,
  analytics: ManageWifiAnalytics | undefined,
): LinkClick | undefined {
  // Guest networks have one click per kind whatever their band: "edit" reads editClick, "share"
  // reads shareClick.
  if (guest) return analytics?.guestModal?.[`${kind}Click`];
  const group = analytics?.[`${kind}Modal`];
  const band = (["2", "5", "6"] as const).find((digit) => frequency?.startsWith(digit));
  // "5GHz" gives band "5" and its own click if there is one; "2.4GHz" without an entry "2", or a
  // network without a frequency, falls back to main. With no group at all the result is undefined.
  return (band && group?.[band]) ?? group?.main;
}

export function reportPage() {
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: pageName,
    locationUrl: pageUrl,
    pageFunction: domivoAnalytics.PAGE_FUNCTION,
    flowCode: domivoAnalytics.FLOW_CODE,
    lineOfBusiness: domivoAnalytics.LINE_OF_BUSINESS,
  });
}

export function reportDisplay(isShown: boolean) {
  const eventCode = ManageWifiEventCodes.MANAGE_WIFI_DISPLAY;
  AnalyticsManager.sendRNSystemEvent({ eventCode, ...formResponseStatus(isShown) });
}

/**
 * The event is a key of the table above, so a misspelt one fails to compile.
 */
function sendFormResponse(linkName: string, event: keyof typeof ManageWifiEventCodes, isAccepted: boolean) {
  AnalyticsManager.sendRNFormResponse({
    linkName,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: pageUrl,
    eventCode: ManageWifiEventCodes[event],
    ...formResponseStatus(isAccepted),
  });
}

export const reportSave = (isEdit: boolean, isAccepted: boolean) =>
  sendFormResponse("Save", isEdit ? "EDIT_WIFI_SUBMIT" : "GUEST_WIFI_CREATE_SUBMIT", isAccepted);

export function reportGuestSwitch(isAccepted: boolean, isTurnedOff: boolean) {
  if (isTurnedOff) sendFormResponse("toggle_off", "GUEST_TOGGLE_OFF_SUBMIT", isAccepted);
  else sendFormResponse("toggle_on", "GUEST_TOGGLE_ON_SUBMIT", isAccepted);
}
