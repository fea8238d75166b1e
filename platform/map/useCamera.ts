import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { MapHandle, MapRegion } from "./types";

/**
 * Moves the map when its region changes or its handle is told to, and answers with the region to begin at. A move
 * that is asked for before the map is there waits for it.
 */
export function useCamera(
  map: MapHandle | null,
  region: MapRegion,
  handle: Ref<MapHandle> | undefined,
): MapRegion {
  const [first] = useState(region);
  const waiting = useRef<MapRegion>(undefined);
  const followed = useRef(region);

  const animateToRegion = useCallback<MapHandle["animateToRegion"]>(
    (to, durationMs) => {
      waiting.current = map ? undefined : to;
      map?.animateToRegion(to, durationMs);
    },
    [map],
  );
  useImperativeHandle(handle, () => ({ animateToRegion }), [animateToRegion]);

  useEffect(() => {
    if (waiting.current) animateToRegion(waiting.current, 0);
    if (!isSameRegion(region, followed.current)) animateToRegion(region);
    followed.current = region;
  }, [region, animateToRegion]);

  return first;
}

const isSameRegion = (a: MapRegion, b: MapRegion) =>
  a.latitude === b.latitude &&
  a.longitude === b.longitude &&
  a.latitudeDelta === b.latitudeDelta &&
  a.longitudeDelta === b.longitudeDelta;
