import { validateCoordinate } from "@quarvel/features/map";
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { placeOf, type StoreQuery } from "@quarvel/features/store-finder/records";
import type { MapPoint, MapRegion } from "@quarvel/platform/map";

export const INITIAL_MAP_REGION_LOCATION: MapRegion = {
  latitude: 32.7762719,
  longitude: -96.7968559,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
};

/** Degrees around one store: its neighbourhood. */
const STORE_SPAN = 0.02;
/** So many stores are in view after a search; who wants more moves the map. */
const STORES_IN_VIEW = 6;
/** Room around them for the pictures of those at the edge. */
const MARGIN = 1.5;

export const getRegion = (latitude: number, longitude: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: STORE_SPAN,
  longitudeDelta: STORE_SPAN,
});

function span(values: number[]): { middle: number; delta: number } {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { middle: (least + most) / 2, delta: Math.max((most - least) * MARGIN, STORE_SPAN) };
}

/** The nearest stores with the place that was asked about; nothing without either. */
export function regionOfSearch(asked: StoreQuery | undefined, stores: StoreRecord[]): MapRegion | undefined {
  const places = [
    validateCoordinate(asked),
    ...stores.map(placeOf).filter(Boolean).slice(0, STORES_IN_VIEW),
  ].filter((place): place is MapPoint => place !== undefined);
  if (places.length === 0) return undefined;
  const north = span(places.map(({ latitude }) => latitude));
  const east = span(places.map(({ longitude }) => longitude));
  return {
    latitude: north.middle,
    longitude: east.middle,
    latitudeDelta: north.delta,
    longitudeDelta: east.delta,
  };
}
