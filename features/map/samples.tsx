/*
 * Supplies sample pins for the look sheet and the tests, along with the factory that draws them.
 */
import { MarkerImage } from "@quarvel/core/types";
import { MyQuarvelMarker } from "./MyQuarvelMarker";
import type { DataMarker, MarkerFactory } from "./types";

export const austin = { latitude: 30.245, longitude: -97.765 };

/**
 * The offsets are degrees, not distances: 0.01 north gives latitude 30.255.
 */
export const pin = (
  name: string,
  north: number,
  east: number,
  image: MarkerImage = MarkerImage.CELL_TOWER,
): DataMarker => ({
  itemType: "Marker",
  properties: { name },
  geometry: [
    { image, coordinate: { latitude: austin.latitude + north, longitude: austin.longitude + east } },
  ],
});

export const pinFactory: MarkerFactory<DataMarker> = {
  // Pins of one name get the same key, and nameless ones an empty key.
  getKey: (item) => item.properties?.name ?? "",
  renderMarker: (item, { testIDFor, ...context }) => (
    <MyQuarvelMarker dataMarker={item} testID={testIDFor(item.properties?.name)} {...context} />
  ),
};
