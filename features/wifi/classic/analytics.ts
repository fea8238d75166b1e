/*
 * Sends the analytics of the classic Wi-Fi page and builds the parameters for the cards' buttons.
 * Results of the form and of the guest switch go through one sender and differ in link name, event
 * code and status. Saving and cancelling send their own event first and then report the page once
 * more, so that order shows in the reports.
 */
import {
  AnalyticsManager,
  assignOptionalExtraData,
  type CustomAnalytics,
  createOptionalExtraDataForImpressionClick,
  LinkPosition,
} from "@quarvel/core/analytics";
import {
  domivoAnalytics,
  formResponseStatus,
  getDomivoPageUrl,
} from "@quarvel/features/home-network/analytics";
import { NEW_GUEST_NETWORK } from "@quarvel/features/wifi/networks";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";

const { MANAGE_WIFI } = InternetStackScreenName;
const EDIT_WIFI = "internetEditWifi";

export const reportPage = () => domivoAnalytics.sendPageLoadAnalytics(MANAGE_WIFI);

/** It is there again once the form has closed. */
const reportPageAgain = () => domivoAnalytics.sendPageLoadAnalytics(MANAGE_WIFI, undefined, undefined, false);

/**
 * Names the manage page as the destination for the form's results too, not just for the switch's.
 */
function sendFormResponse(linkName: string | undefined, eventCode: string, isAccepted: boolean) {
  AnalyticsManager.sendRNFormResponse({
    linkDestinationUrl: getDomivoPageUrl(MANAGE_WIFI),
    linkName,
    linkPosition: LinkPosition.BODY,
    eventCode,
    ...formResponseStatus(isAccepted),
  });
}

const getSubmitEvent = (isEdit: boolean) =>
  isEdit ? "myQuarvel_WiFi_Edit_Submit" : "myQuarvel_WiFi_Guest_Create_Submit";

export function reportSave(label: string | undefined, isEdit: boolean, isAccepted: boolean) {
  sendFormResponse(label, getSubmitEvent(isEdit), isAccepted);
  reportPageAgain();
}

/**
 * The position is HEADER because Cancel sits in the form's top bar, while save results are sent
 * under BODY.
 */
export function reportCancel(linkName: string | undefined) {
  const linkDestinationUrl = getDomivoPageUrl(MANAGE_WIFI);
  AnalyticsManager.sendRNLinkClick({ linkDestinationUrl, linkName, linkPosition: LinkPosition.HEADER });
  reportPageAgain();
}

/**
 * The direction picks the link name and the event code, the result only the status: a refused
 * switching off still goes out as toggle_off.
 */
export function handleAnalyticsToggleButton(isAccepted: boolean, isTurnedOff: boolean) {
  if (isTurnedOff) sendFormResponse("toggle_off", "myQuarvel_WiFi_Guest_Toggle_Off_Submit", isAccepted);
  else sendFormResponse("toggle_on", "myQuarvel_WiFi_Guest_Toggle_on_Submit", isAccepted);
}

// The reports know the main network's names with their blank.
const LINK_NAMES = {
  edit: { guest: "Edit_GuestWiFi", main: "Edit_ MainWiFi" },
  share: { guest: "Share_GuestWiFi", main: "Share_ MainWiFi" },
};

export function getCustomAnalytics(
  control: "edit" | "share",
  networkId: string,
  label = "",
): CustomAnalytics {
  const impression = createOptionalExtraDataForImpressionClick(
    0,
    "myQuarvel Native Support WiFi Manage Pg",
    label,
    0,
  );
  // Only the id tells guest from main, so a guest network must carry the id of NEW_GUEST_NETWORK
  // to count as one. Edit on any other id gives “Edit_ MainWiFi”.
  const kind = networkId === NEW_GUEST_NETWORK.networkId ? "guest" : "main";
  // Edit alone gets a destination, since the form is reported under a page name of its own. For
  // share the condition is false, and spreading false adds nothing.
  return {
    linkClick: { linkPosition: LinkPosition.BODY, linkName: LINK_NAMES[control][kind] },
    optionalData: {
      ...assignOptionalExtraData(impression),
      ...(control === "edit" && { linkDestinationUrl: getDomivoPageUrl(EDIT_WIFI) }),
    },
  };
}
