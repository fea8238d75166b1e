/*
 * Opens the map application at a place, passing both coordinates as strings; without a place it
 * does nothing.
 */
import { openMap } from "@quarvel/features/map-app";
import type { MapPoint } from "@quarvel/platform/map";

export function openDefaultMap(place: MapPoint | undefined): void {
  if (place) void openMap({ latitude: String(place.latitude), longitude: String(place.longitude) });
}
