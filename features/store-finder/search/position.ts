import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { getCurrentLocation, getLocation } from "@quarvel/frame/prompts/location";
import {
  checkLocationPermissions,
  PermissionRequestResult,
  requestLocationPermissionIfNeeded,
} from "@quarvel/frame/prompts/permissions";

type Position = Awaited<ReturnType<typeof getCurrentLocation>>;

export const LOCATION_PERMISSION_REQUESTED_STORAGE_KEY = "locationPermissionRequested";

/** The phone's position, or nothing: whoever does not tell it can still search by name. */
export async function tryGetLocation(isPressed = false): Promise<Position | undefined> {
  try {
    const answer = await requestLocationPermissionIfNeeded();
    await storage.set(LOCATION_PERMISSION_REQUESTED_STORAGE_KEY, true);
    return answer === PermissionRequestResult.GRANTED
      ? await getCurrentLocation(undefined, isPressed)
      : undefined;
  } catch (error) {
    logger.error("failed trying to get location", getErrorMessage(error));
    return undefined;
  }
}

const asksOnDemand = () => featureFlagsManager.getFeatureFlag("SVC_ASK_LOCATION_PERMISSION_ON_DEMAND");

/** For whoever asks for the stores around: without the flag, a refusal leads to the phone's settings. */
export const findPosition = (): Promise<Position | undefined> =>
  asksOnDemand() ? tryGetLocation(true) : getLocation(true);

/** For a finder that opens. It asks by itself once at most, and not at all with the flag. */
export async function findFirstPosition(): Promise<Position | undefined> {
  const mayAsk = !asksOnDemand() && !(await storage.getBoolean(LOCATION_PERMISSION_REQUESTED_STORAGE_KEY));
  return mayAsk || (await checkLocationPermissions()) ? tryGetLocation() : undefined;
}
