import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, until } from "@quarvel/core/utils/pure";
import { type PermissionRationale, type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { PermissionRequestResult } from "./permissionTypes";
import { offerSettings } from "./settingsAlert";
import { translate } from "./texts";

export const getLocationPermissionStatus = (): Promise<PermissionStatus> => permission.check("location");

export const checkLocationPermissions = async (): Promise<boolean> =>
  (await getLocationPermissionStatus()) === "granted";

export const requestGeoLocationPermissions = (rationale?: PermissionRationale): Promise<PermissionStatus> =>
  permission.request("location", rationale);

/** Asks wherever the system may. Whoever refused for good before is shown the way to the settings instead. */
export async function requestLocationPermissionIfNeeded(): Promise<PermissionRequestResult> {
  let wasBlocked = false;
  const [failure, status] = await until(
    (async () => {
      const known = await getLocationPermissionStatus();
      wasBlocked = known === "blocked";
      // Android calls so as well what is set to "Ask every time": only its question tells.
      const isAsked = known === "denied" || (wasBlocked && IS_ANDROID);
      return isAsked ? requestGeoLocationPermissions() : known;
    })(),
  );
  if (failure) {
    logger.error("requestLocationPermissionIfNeeded failed", getErrorMessage(failure));
    return PermissionRequestResult.FAILED_TO_REQUEST;
  }
  if (status === "granted") return PermissionRequestResult.GRANTED;
  if (status === "unavailable") return PermissionRequestResult.PERMISSION_UNAVAILABLE;
  if (!wasBlocked || status !== "blocked") return PermissionRequestResult.DENIED;

  const isRedirected = await offerSettings(
    translate("permissions.neededTitle"),
    translate("permissions.locationOff"),
  );
  return isRedirected ? PermissionRequestResult.USER_REDIRECTED_TO_SETTINGS : PermissionRequestResult.DENIED;
}

export const isCameraPermissionGranted = async (): Promise<boolean> =>
  (await permission.check("camera")) === "granted";

export const requestCalendarPermissions = (): Promise<PermissionStatus> => permission.request("calendar");

/** For files in Android's shared downloads folder; elsewhere no such permission is asked for. */
export const requestAndroidPermissionStorage = async (): Promise<boolean> =>
  !IS_ANDROID || (await permission.request("storage")) === "granted";
