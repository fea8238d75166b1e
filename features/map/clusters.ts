import type { MapPoint } from "@quarvel/platform/map";
import Supercluster from "supercluster";
import type { Cluster } from "./types";

const TILE_POINTS = 256;
/** Markers nearer to each other than this would cover each other. */
const NEAR_POINTS = 48;
const WHOLE_WORLD: [number, number, number, number] = [-180, -90, 180, 90];

/** The step of a street map at which so many degrees fill this width. */
export const zoomOf = (longitudeDelta: number, widthPoints: number): number =>
  Math.floor(Math.log2((360 / longitudeDelta) * (widthPoints / TILE_POINTS)));

/** The groups of items that stand too near to each other at this step. */
export function clustersOf<Item>(
  items: Item[],
  placeOf: (item: Item) => MapPoint | undefined,
  zoom: number,
): Cluster<Item>[] {
  const index = new Supercluster<{ at: number }>({
    extent: TILE_POINTS,
    radius: NEAR_POINTS,
    maxZoom: 19,
  }).load(
    items.flatMap((item, at) => {
      const place = placeOf(item);
      if (!place) return [];
      return {
        type: "Feature",
        properties: { at },
        geometry: { type: "Point", coordinates: [place.longitude, place.latitude] },
      };
    }),
  );
  return index.getClusters(WHOLE_WORLD, zoom).flatMap(({ properties, geometry }) => {
    if (!("cluster_id" in properties)) return [];
    const [longitude, latitude] = geometry.coordinates;
    const members = index.getLeaves(properties.cluster_id, Infinity).map((leaf) => items[leaf.properties.at]);
    return { id: properties.cluster_id, coordinate: { latitude, longitude }, items: members };
  });
}
