import { IS_IOS, TimeInMs } from "@quarvel/core/utils/pure";
import { requestGeoLocationPermissions } from "@quarvel/frame/prompts/permissions";
import { openAppSettings } from "@quarvel/platform/links";
import { getCurrentPosition, type Position, PositionErrorCode } from "@quarvel/platform/location";
import { translate } from "./texts";

const TIMEOUT = 5.5 * TimeInMs.SECOND;
const MAXIMUM_AGE = 10 * TimeInMs.SECOND;

/** Fails with the system's position error, a time-out included. After a press the phone may ask to switch location on. */
export const getCurrentLocation = (timeoutMs?: number, isPressed = false): Promise<Position> =>
  new Promise((resolve, reject) => {
    getCurrentPosition(resolve, reject, {
      enableHighAccuracy: true,
      timeout: timeoutMs || TIMEOUT,
      maximumAge: MAXIMUM_AGE,
      mayAskToSwitchOn: isPressed,
    });
  });

const rationale = () => ({
  title: translate("locationPermission.title"),
  message: translate("locationPermission.description"),
  buttonNeutral: translate("locationPermission.buttonNeutral"),
  buttonNegative: translate("locationPermission.buttonNegative"),
  buttonPositive: translate("locationPermission.enableLocation"),
});

const isRefusal = (error: unknown) =>
  (error as { code?: number } | undefined)?.code === PositionErrorCode.PERMISSION_DENIED;

/**
 * Asks for the permission, with the reason, and reads the position. Never fails: without a position there is
 * nothing, and whoever refused may be led to the settings.
 */
export async function getLocation(
  shouldOpenSettings = false,
  isPressed = shouldOpenSettings,
): Promise<Position | undefined> {
  try {
    const status = await requestGeoLocationPermissions(rationale());
    if (status === "granted") {
      const position = await getCurrentLocation(undefined, isPressed);
      return position.coords ? position : undefined;
    }
    if (!shouldOpenSettings) return undefined;
    // Android can ask again after a first refusal, iOS never does.
    if (IS_IOS || status === "blocked") await openAppSettings();
  } catch (error) {
    if (IS_IOS && shouldOpenSettings && isRefusal(error)) await openAppSettings().catch(() => undefined);
  }
  return undefined;
}
