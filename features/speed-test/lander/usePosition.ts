/*
 * Asks for the location permission and then for the position, once per mount, and holds the
 * coordinates in state. Undefined stands alike for not yet known, refused and failed.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, TimeInMs } from "@quarvel/core/utils/pure";
import { getCurrentLocation } from "@quarvel/frame/prompts/location";
import { requestGeoLocationPermissions } from "@quarvel/frame/prompts/permissions";
import type { Coordinates } from "@quarvel/platform/location";
import { useEffect, useState } from "react";

const POSITION_TIMEOUT_MS = 10 * TimeInMs.SECOND;

/**
 * Failures, the timeout's included, end in the catch as undefined, which is why the effect below
 * needs no catch of its own.
 */
async function checkLocation(): Promise<Coordinates | undefined> {
  try {
    if ((await requestGeoLocationPermissions()) !== "granted") return undefined;
    return (await getCurrentLocation(POSITION_TIMEOUT_MS)).coords;
  } catch (error) {
    logger.warn("Problem checking user's location -", getErrorMessage(error));
    return undefined;
  }
}

/** Asks for the phone's position once. A test does not wait for it. */
export function usePosition(): Coordinates | undefined {
  const [position, setPosition] = useState<Coordinates>();
  useEffect(() => {
    void checkLocation().then(setPosition);
  }, []);
  return position;
}
