import type { MapPoint, MapRegion } from "./types";

/** The world as one square of 0 to 1, as all street maps cut it into tiles. */
interface WorldPoint {
  x: number;
  y: number;
}

export interface MapCamera {
  center: MapPoint;
  /** How many points wide the whole world would be drawn. */
  worldSize: number;
}

export interface MapFrame {
  width: number;
  height: number;
}

export function toWorld({ latitude, longitude }: MapPoint): WorldPoint {
  const sin = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sin) / (1 - sin)) / (4 * Math.PI) };
}

export function fromWorld({ x, y }: WorldPoint): MapPoint {
  const latitude = (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI;
  return { latitude, longitude: (x - 0.5) * 360 };
}

/** Where a place stands in the frame, from its upper left corner. */
export function toFrame(place: MapPoint, { center, worldSize }: MapCamera, frame: MapFrame): WorldPoint {
  const [point, middle] = [toWorld(place), toWorld(center)];
  return {
    x: (point.x - middle.x) * worldSize + frame.width / 2,
    y: (point.y - middle.y) * worldSize + frame.height / 2,
  };
}

export function fromFrame({ x, y }: WorldPoint, { center, worldSize }: MapCamera, frame: MapFrame): MapPoint {
  const middle = toWorld(center);
  return fromWorld({
    x: middle.x + (x - frame.width / 2) / worldSize,
    y: middle.y + (y - frame.height / 2) / worldSize,
  });
}

/** The nearest view that shows the whole region. */
export function cameraFor(region: MapRegion, frame: MapFrame): MapCamera {
  const center = { latitude: region.latitude, longitude: region.longitude };
  const [top, bottom] = [0.5, -0.5].map(
    (side) => toWorld({ ...center, latitude: region.latitude + side * region.latitudeDelta }).y,
  );
  const heights = Math.max((bottom ?? 0) - (top ?? 0), 1e-7);
  const widths = Math.max(region.longitudeDelta / 360, 1e-7);
  return { center, worldSize: Math.min(frame.width / widths, frame.height / heights) };
}

export function regionOf(camera: MapCamera, frame: MapFrame): MapRegion {
  const first = fromFrame({ x: 0, y: 0 }, camera, frame);
  const last = fromFrame({ x: frame.width, y: frame.height }, camera, frame);
  return {
    ...camera.center,
    latitudeDelta: first.latitude - last.latitude,
    longitudeDelta: last.longitude - first.longitude,
  };
}

/** The length of a metre at this latitude, in points. */
export function pointsPerMeter({ latitude }: MapPoint, { worldSize }: MapCamera): number {
  return worldSize / (40_075_017 * Math.cos((latitude * Math.PI) / 180));
}
