/** An open ring: it begins at the lower left and runs clockwise to the lower right. Angles grow counter-clockwise. */
const START_RADIAN = (5 * Math.PI) / 4;
const SWEEP = (3 * Math.PI) / 2;

/** Of the last station, at the ring's end. */
export const MAX_PROGRESS = 1;

export const fiberPdpRingPickerSliderRadius = 120;
export const fiberPdpRingPickerSliderWidth = 24;
export const fiberPdpRingPickerThumbRadius = 18;
export const fiberPdpRingPickerThumbBorderWidth = 2;

/** The square that the ring is drawn in. */
export const SVG_SIZE =
  2 * (fiberPdpRingPickerSliderRadius + fiberPdpRingPickerThumbRadius + fiberPdpRingPickerThumbBorderWidth);
const CENTER = SVG_SIZE / 2;

export interface Point {
  x: number;
  y: number;
}

/**
 * Where a station stands, by its number from 1. Ring and stations both ask here: another way to the same fraction may
 * differ in its last digit, and the thumb would not cover its station.
 */
export const getStationProgress = (station: number, numberOfStations: number): number =>
  (station * MAX_PROGRESS) / numberOfStations;

export const radianOf = (progress: number): number => START_RADIAN - (progress / MAX_PROGRESS) * SWEEP;

export const getStationRadian = (station: number, numberOfStations: number): number =>
  radianOf(getStationProgress(station, numberOfStations));

export const pointAt = (radian: number, radius = fiberPdpRingPickerSliderRadius): Point => ({
  x: CENTER + radius * Math.cos(radian),
  y: CENTER - radius * Math.sin(radian),
});

/** The part of the ring up to an angle, as an SVG path. */
export function arcTo(radian: number): string {
  const radius = fiberPdpRingPickerSliderRadius;
  const start = pointAt(START_RADIAN);
  const end = pointAt(radian);
  const isLarge = START_RADIAN - radian >= Math.PI ? 1 : 0;
  return `M${start.x},${start.y} A${radius},${radius},0,${isLarge},1,${end.x},${end.y}`;
}

/** The progress nearest to a point. A finger that slips through the gap stays at the end that it came from. */
export function progressNear({ x, y }: Point, from: number): number {
  const travelled = START_RADIAN - Math.atan2(CENTER - y, x - CENTER);
  const clockwise = ((travelled % (2 * Math.PI)) + 2 * Math.PI) % (2 * Math.PI);
  const progress = (clockwise / SWEEP) * MAX_PROGRESS;
  const isInGap = progress > MAX_PROGRESS;
  const hasJumped = Math.abs(progress - from) > MAX_PROGRESS / 2;
  if (isInGap || hasJumped) return from > MAX_PROGRESS / 2 ? MAX_PROGRESS : 0;
  return progress;
}

export const stationNear = (progress: number, numberOfStations: number): number =>
  Math.min(Math.max(Math.round((progress / MAX_PROGRESS) * numberOfStations), 1), numberOfStations);
