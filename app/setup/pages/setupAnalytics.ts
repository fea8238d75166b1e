import {
  AnalyticsManager,
  analyticsHandler,
  LinkPosition,
  type PageModel,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";
import type { PermissionStatus } from "@quarvel/frame/prompts/permissions";
import { eulaModel } from "./pageModels";

const linkOf = (linkName: string) => ({ linkPosition: LinkPosition.BODY, linkName });
const submitted = { ...SuccessfulStatusCodeAndFlag, isSetupFlow: true };

export function sendPageViewAnalytics(pageModel: PageModel) {
  analyticsHandler.pageLoad({ isSetupFlow: true }, undefined, undefined, undefined, pageModel);
}

export function sendLinkClickAnalytics(linkName: string, pageModel: PageModel) {
  analyticsHandler.trackLinkClick(linkOf(linkName), submitted, pageModel);
}

export function sendEulaActionEventAnalytics(eventCode: string, linkName: string) {
  analyticsHandler.trackSubmitEvent(linkOf(linkName), submitted, "", "", {}, eventCode, eulaModel());
}

export const sendLocationPermissionRequestResultAnalytics = (status: PermissionStatus) =>
  sendPermissionResult("locationAllowFlag", status);

export const sendNotificationPermissionRequestResultAnalytics = (status: PermissionStatus) =>
  sendPermissionResult("notificationAllowFlag", status);

function sendPermissionResult(flag: string, status: PermissionStatus) {
  AnalyticsManager.sendRNSystemEvent({
    eventCode: "myQuarvel_Native_System_OS_Permissions_Display",
    statusCode: "0",
    successFlag: 1,
    optionalData: { statusMessage: "SUCCESS", [flag]: status === "granted" ? "1" : "0" },
  });
}
