/*
 * Holds the two extents that the map is shown at: the fixed one of the whole country, and a small
 * one around a given point.
 */
import type { MapPoint, MapRegion } from "@quarvel/platform/map";

export const WHOLE_COUNTRY: MapRegion = {
  latitude: 39.8283,
  longitude: -98.5795,
  latitudeDelta: 30,
  longitudeDelta: 55,
};

/** About two miles across. */
const NEIGHBOURHOOD_DEGREES = 0.035;

export const getRegionFromLocation = ({ latitude, longitude }: MapPoint): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: NEIGHBOURHOOD_DEGREES,
  longitudeDelta: NEIGHBOURHOOD_DEGREES,
});
