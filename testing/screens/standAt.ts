import type { MapPoint } from "@quarvel/platform/map";

export const austin = { latitude: 30.245, longitude: -97.765 };

/** Puts the browser at a place; without one the customer has refused to tell it. */
export function standAt(coords: MapPoint | undefined, found = Promise.resolve()): void {
  Object.assign(navigator.permissions, { query: async () => ({ state: coords ? "granted" : "denied" }) });
  Object.assign(navigator.geolocation, {
    getCurrentPosition: (tell: (position: object) => void) => found.then(() => tell({ coords })),
  });
}
