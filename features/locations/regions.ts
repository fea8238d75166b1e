import type { MapPoint, MapRegion } from "@quarvel/platform/map";

const ONE_DEGREE_LAT_IN_MILES = 69;
const METERS_PER_MILE = 1609.34;
const CURRENT_DEVICE_MILE_RADIUS = 0.5;
const DEFAULT_RADIUS_MILES = 0.5;
const MIN_SPAN_MILES = 0.3;
const MIN_BOX_DEGREES = 0.0005;
/** Shares of the devices' box. North and east get more, where the controls stand. */
const MARGIN = { south: 0.125, west: 0.125, north: 0.285, east: 0.265 };

/** The United States. */
export const DEFAULT_REGION: MapRegion = {
  latitude: 39.8283,
  longitude: -98.5795,
  latitudeDelta: 30,
  longitudeDelta: 55,
};

const cosOf = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

function spansOf(miles: number, latitude: number) {
  const latitudeDelta = miles / ONE_DEGREE_LAT_IN_MILES;
  const milesPerLonDegree = ONE_DEGREE_LAT_IN_MILES * cosOf(latitude);
  return {
    latitudeDelta,
    longitudeDelta: milesPerLonDegree > 0.1 ? miles / milesPerLonDegree : latitudeDelta,
  };
}

const clampDeltas = (region: MapRegion): MapRegion => ({
  ...region,
  latitudeDelta: Math.min(region.latitudeDelta, 170),
  longitudeDelta: Math.min(region.longitudeDelta, 360),
});

export function getRegionFromPlaces(places: (MapPoint | undefined)[], fallback = DEFAULT_REGION): MapRegion {
  const known = places.filter((place) => place !== undefined);
  if (known.length === 0) return fallback;

  const widened = (values: number[], before: number, after: number) => {
    const [least, most] = [Math.min(...values), Math.max(...values)];
    const span = Math.max(most - least, MIN_BOX_DEGREES);
    const [from, to] = [least - before * span, most + after * span];
    return { middle: (from + to) / 2, span: to - from };
  };
  const lat = widened(
    known.map(({ latitude }) => latitude),
    MARGIN.south,
    MARGIN.north,
  );
  const lon = widened(
    known.map(({ longitude }) => longitude),
    MARGIN.west,
    MARGIN.east,
  );
  const least = spansOf(MIN_SPAN_MILES, lat.middle);
  return clampDeltas({
    latitude: lat.middle,
    longitude: lon.middle,
    latitudeDelta: Math.max(lat.span, least.latitudeDelta),
    longitudeDelta: Math.max(lon.span, least.longitudeDelta),
  });
}

export function getRegionForCoordinateRadius({ latitude, longitude }: MapPoint, radiusMiles = 0): MapRegion {
  const radius = radiusMiles > 0 ? radiusMiles : DEFAULT_RADIUS_MILES;
  return clampDeltas({ latitude, longitude, ...spansOf(2 * radius, latitude) });
}

/** This phone stands above the middle by the share of the screen that the resting sheet covers. */
export function getFocusedCurrentDeviceRegion(
  { latitude, longitude }: MapPoint,
  coveredShare: number,
): MapRegion {
  const spans = spansOf(2 * CURRENT_DEVICE_MILE_RADIUS, latitude);
  return { latitude: latitude - (Math.min(1, coveredShare) * spans.latitudeDelta) / 2, longitude, ...spans };
}

/** How far around a device to look: its circle of uncertainty with room to spare, and at least some streets. */
export const handleRadiusMiles = (confidenceMeters: number) =>
  Math.max(MIN_SPAN_MILES / 2, (1.5 * confidenceMeters) / METERS_PER_MILE);

interface MapFrame {
  width: number;
  height: number;
  /** Points of the map that lie under the status bar and under the sheet. */
  coveredTop: number;
  coveredBottom: number;
}

/** What the whole map has to show so that `region` fits into its uncovered part. */
export function regionInOpenPart(region: MapRegion, frame: MapFrame): MapRegion {
  const { width, height, coveredTop, coveredBottom } = frame;
  const openHeight = Math.max(height - coveredTop - coveredBottom, height / 4);
  const cos = cosOf(region.latitude);
  const degreesPerPoint = Math.max(region.latitudeDelta / openHeight, (region.longitudeDelta * cos) / width);
  return clampDeltas({
    ...region,
    latitude: Math.max(-85, region.latitude - (degreesPerPoint * (coveredBottom - coveredTop)) / 2),
    latitudeDelta: degreesPerPoint * height,
  });
}
