/*
 * Picks the moment of the notification request from one experiment and one feature flag. The
 * experiment is consulted first, so the flag only decides between first and second login once
 * onboarding is ruled out.
 */
import { ExpNotificationPermissionValues, featureFlagsManager } from "@quarvel/core/flags";
import { NotificationPermissionRequestTime } from "./permissionTypes";

/**
 * Onboarding is the default: an undefined experiment differs from the removal value and so gives
 * true.
 */
export const isNotificationPermissionRequestTimeOnboarding = (): boolean =>
  featureFlagsManager.getExperiment("EXP_NOTIFICATION_PERMISSION") !==
  ExpNotificationPermissionValues.REMOVE_ONBOARDING_POPUP_IN_UNAUTHENTICATED_WELCOME_SCREEN;

export const isNotificationPermissionRequestTimeOn2ndLogin = (): boolean =>
  featureFlagsManager.getFeatureFlag("SVC_ASK_NOTIFICATION_PERMISSION_ON_2ND_LOGIN");

/** The moment in a customer's first days at which the app asks for notifications. */
export async function getNotificationPermissionRequestTime(): Promise<NotificationPermissionRequestTime> {
  if (isNotificationPermissionRequestTimeOnboarding()) return NotificationPermissionRequestTime.ONBOARDING;
  return isNotificationPermissionRequestTimeOn2ndLogin()
    ? NotificationPermissionRequestTime.ON_2ND_LOGIN
    : NotificationPermissionRequestTime.ON_1ST_LOGIN;
}
