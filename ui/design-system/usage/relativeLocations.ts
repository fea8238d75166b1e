import { useMemo } from "react";

/** Gradient stops, from places along the whole track to places along its filled part. */
export function relativeLocations(percent: number, locations: readonly number[]): readonly number[] {
  const filled = percent / 100;
  if (filled <= 0) return locations;
  return locations.map((location) => Math.min(location / filled, 1));
}

export function useRelativeLocations(
  clampedPercent: number,
  locations: readonly number[],
  hasRelativeLocations: boolean,
): readonly number[] {
  return useMemo(
    () => (hasRelativeLocations ? relativeLocations(clampedPercent, locations) : locations),
    [clampedPercent, locations, hasRelativeLocations],
  );
}
