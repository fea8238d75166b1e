/*
 * Puts together the analytics of the address form: the data for its page load and its cancel
 * click, which callers send, and the submit event, which is sent from here.
 */
import {
  AnalyticsManager,
  FriendlyName,
  type LinkClick,
  type OptionalData,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { getPageLoadParams } from "@quarvel/features/wbb/analytics";

const { WBB_HOME, WBB_SERVICE_ADDRESS_NOT_QUALIFIED_MODAL: FORM, ACCOUNT_OVERVIEW_PAGE } = PageName;

export const getCloseActionSheetLinkClickParams = (
  linkPosition = "Header",
  optionalData: OptionalData = {},
): LinkClick => ({
  linkDestinationUrl: PageUrl[ACCOUNT_OVERVIEW_PAGE],
  linkName: "Cancel",
  linkPosition,
  optionalData,
});

export const buildChangeServiceAddressFormAnalyticsObj = () => ({
  leftButtonLinkClickAnalytics: getCloseActionSheetLinkClickParams(),
  pageLoadAnalytics: getPageLoadParams(FriendlyName[FORM], PageUrl[FORM]),
});

/** What became of the address that was entered. */
export function sendServiceAddressFormSaveSubmitEvent(
  userResp: string,
  isSuccess: boolean,
  statusCode: string,
  isQualified = false,
): void {
  // Success and qualification are told apart. A search that works but finds no offer gives flag 1,
  // "Red" and the form's own URL as destination; with an offer it gives flag 1, "Green" and the
  // home URL.
  AnalyticsManager.sendRNFormResponse({
    linkDestinationUrl: PageUrl[isQualified ? WBB_HOME : FORM],
    linkName: "Save",
    linkPosition: "Header",
    statusCode,
    successFlag: isSuccess ? 1 : 0,
    eventCode: "myQuarvel_Check_Avail_Submit",
    optionalData: {
      addressType: "Residential",
      linkType: "Button",
      userResp,
      wbbAvailResult: isQualified ? "Green" : "Red",
    },
  });
}
