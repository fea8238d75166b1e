/*
 * Checks and requests the notification permission, and reports the answer to analytics.
 * notificationPermissionRequest reads the status first and goes on to the request only when that
 * is "denied". Each request that resolves also emits on notificationAnswers$, so subscribers can
 * look at the status again without waiting for a change of app state.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { IS_ANDROID, IS_IOS } from "@quarvel/core/utils/pure";
import { type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { Subject } from "rxjs";
import { RequestedPermissionType } from "./permissionTypes";

export const checkNotificationPermissionStatus = async (): Promise<{ status: PermissionStatus }> => ({
  status: await permission.check("notifications"),
});

/** Tells when the system's question has been answered. */
export const notificationAnswers$ = new Subject<void>();

export async function requestNotificationPermission(): Promise<PermissionStatus> {
  const answer = await permission.request("notifications");
  // Emits before the caller receives the answer, and not at all if the request rejects. The event
  // carries no status, so a subscriber has to check it.
  notificationAnswers$.next();
  return answer;
}

const ANSWER_FIELDS: Partial<Record<RequestedPermissionType, string>> = {
  [RequestedPermissionType.NOTIFICATION]: "notificationAllowFlag",
  [RequestedPermissionType.LOCATION]: "locationAllowFlag",
};

/** Reports what the customer answered to the system's question. */
export function sendPermissionRequestResultAnalytics(type: RequestedPermissionType, granted: boolean): void {
  const field = ANSWER_FIELDS[type];
  if (!field) {
    // The enum is numeric, so indexing it by value gives a name for the log; a number outside it
    // is printed as it is.
    logger.error(
      `no optional data attribute exists for permission type ${RequestedPermissionType[type] ?? type}`,
    );
    return;
  }
  AnalyticsManager.sendRNSystemEvent({
    eventCode: "myQuarvel_Native_System_OS_Permissions_Display",
    statusCode: "0",
    successFlag: 1,
    optionalData: { statusMessage: "SUCCESS", [field]: granted ? "1" : "0" },
  });
}

/**
 * "denied" has no entry because it is the one status that leads to the request.
 */
const WHY_NOT_ASKED: Partial<Record<PermissionStatus, string>> = {
  unavailable: "notification feature is unavailable, not requesting permission from user",
  blocked: "notification permission was previously denied, not requesting permission from user",
  granted: "notification permission is already granted, not requesting permission from user",
};

/** Asks only where the system still shows its question, and reports the answer. */
export async function notificationPermissionRequest(): Promise<PermissionStatus> {
  try {
    const { status } = await checkNotificationPermissionStatus();
    const reason = WHY_NOT_ASKED[status];
    if (reason) logger.info(reason);
    if (status !== "denied") return status;

    const answer = await requestNotificationPermission();
    // Where neither platform flag holds, nothing is reported. On iOS an answer of "blocked" is
    // sent as "0".
    const wasAsked = IS_IOS || (IS_ANDROID && answer !== "unavailable");
    if (wasAsked) {
      sendPermissionRequestResultAnalytics(RequestedPermissionType.NOTIFICATION, answer === "granted");
    }
    return answer;
  } catch (error) {
    // Rethrown after logging, so callers must handle the rejection themselves.
    logger.error("failed requesting notification permission");
    throw error;
  }
}
