/*
 * Finds where the phone stands and holds the answer as one of four states, of which only "found"
 * carries a position. findPosition does one lookup; the hook runs it on mount, when mayAsk
 * changes, on locate, and when access comes back after a denial. A return to the foreground and a
 * permission request both end in the same permission check, which decides between a denial and a
 * new lookup.
 */
import { logger } from "@quarvel/core/logger";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { until } from "@quarvel/core/utils/pure";
import { getCurrentLocation, getLocation } from "@quarvel/frame/prompts/location";
import {
  checkLocationPermissions,
  requestLocationPermissionIfNeeded,
} from "@quarvel/frame/prompts/permissions";
import type { MapPoint } from "@quarvel/platform/map";
import { useEffect, useState } from "react";

type OwnPosition =
  { state: "found"; position: MapPoint } | { state: "locating" | "denied" | "unknown"; position?: undefined };

async function findPosition(mayAsk: boolean, isPressed = false): Promise<OwnPosition> {
  // With mayAsk the lookup comes before the permission check, so the check sees the permission as
  // it stands once getLocation has settled.
  let found = mayAsk ? await getLocation(false, isPressed) : undefined;
  if (!(await checkLocationPermissions())) return { state: "denied" };
  // Only the second item of the pair is kept; without one, found stays undefined and the state
  // becomes "unknown".
  if (!mayAsk) [, found] = await until(getCurrentLocation());
  if (!found) return { state: "unknown" };
  return { state: "found", position: { latitude: found.coords.latitude, longitude: found.coords.longitude } };
}

/** The phone's position. It follows a permission that is given or withdrawn in the phone's settings. */
export function useOwnPosition({ mayAsk }: { mayAsk: boolean }) {
  const [own, setOwn] = useState<OwnPosition>({ state: "locating" });
  const [isFirstTry, setIsFirstTry] = useState(true);
  useEffect(() => void findPosition(mayAsk).then(setOwn), [mayAsk]);

  async function find(isPressed: boolean) {
    setIsFirstTry(false);
    setOwn({ state: "locating" });
    setOwn(await findPosition(mayAsk, isPressed));
  }

  async function updateLocationAccessStatus(isPressed = false) {
    const isAllowed = await checkLocationPermissions();
    logger.info(`updateLocationAccessStatus locationEnabled: ${isAllowed}`);
    // A granted permission starts a new lookup only from "denied"; a position already found stays
    // as it is.
    if (!isAllowed) setOwn({ state: "denied" });
    else if (own.state === "denied") await find(isPressed);
  }
  useAppStateListener((appState) => {
    // The system's own question also takes the app out of the foreground.
    if (appState === "active" && own.state !== "locating") void updateLocationAccessStatus();
  });

  async function askForPermission() {
    await requestLocationPermissionIfNeeded();
    await updateLocationAccessStatus(true);
  }

  return { ...own, isFirstTry, locate: () => find(true), askForPermission };
}
