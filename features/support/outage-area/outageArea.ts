import type { MapPoint } from "@quarvel/platform/map";

type Location = Partial<MapPoint>;

/** Where an outage is: one place, or the corners of an area. Its other fields are for the outage's own page. */
export interface OutageArea {
  locationDetails?: Location | Location[];
  [field: string]: unknown;
}

export interface ParsedOutageArea extends OutageArea {
  locationDetails: MapPoint | MapPoint[];
}

const isWithin = (degrees: unknown, limit: number) =>
  typeof degrees === "number" && Math.abs(degrees) <= limit;

/** The location, if it is a place on this earth. */
export const verifyCoordinate = (location: Location | undefined): MapPoint | undefined =>
  isWithin(location?.latitude, 90) && isWithin(location?.longitude, 180) ? (location as MapPoint) : undefined;

/** The area with the locations that can be drawn; nothing when there is none. */
export function parseOutageArea(area: OutageArea | undefined): ParsedOutageArea | undefined {
  const given = area?.locationDetails;
  const usable = [given].flat().flatMap((location) => verifyCoordinate(location) ?? []);
  if (!usable[0]) return undefined;
  return { ...area, locationDetails: Array.isArray(given) ? usable : usable[0] };
}
