import {
  analyticsHandler,
  LinkPosition,
  type PageModel,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";
import {
  type PermissionStatus,
  RequestedPermissionType,
  sendPermissionRequestResultAnalytics,
} from "@quarvel/frame/prompts/permissions";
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
  sendPermissionRequestResultAnalytics(RequestedPermissionType.LOCATION, status === "granted");

export const sendNotificationPermissionRequestResultAnalytics = (status: PermissionStatus) =>
  sendPermissionRequestResultAnalytics(RequestedPermissionType.NOTIFICATION, status === "granted");
