/*
 * Turns raw measurements and coordinates into the short texts the tiles show. Each figure keeps
 * its number and unit apart, so that they can be styled differently, and a missing measurement
 * becomes NO_FIGURE with the unit still in place.
 */
import { NO_FIGURE } from "@quarvel/features/speed-test/names";

export interface Figure {
  value: string;
  unit: string;
}

const MBPS_PER_GBPS = 1000;
const MS_PER_SECOND = 1000;

/** The back end writes null for what it has not measured. */
const isMeasured = (value: unknown): value is number => Number.isFinite(value);

/** No more than three digits: the last one of a measured speed is chance. */
export function speedFigure(mbps: number | undefined): Figure {
  if (!isMeasured(mbps)) return { value: NO_FIGURE, unit: "Mbps" };
  // Rounding before the comparison keeps 999.6 from reading "1000 Mbps"; it becomes "1.0 Gbps",
  // while 999.4 stays "999 Mbps".
  if (Math.round(mbps) >= MBPS_PER_GBPS) return { value: (mbps / MBPS_PER_GBPS).toFixed(1), unit: "Gbps" };
  const decimals = mbps >= 100 ? 0 : mbps >= 1 ? 1 : 2;
  // Going through Number drops trailing zeros: 19.96 becomes "20.0" and then "20".
  return { value: String(Number(mbps.toFixed(decimals))), unit: "Mbps" };
}

export function pingFigure(ping: number | string | undefined): Figure {
  const ms = Number.parseFloat(String(ping));
  if (ms > MS_PER_SECOND) return { value: (ms / MS_PER_SECOND).toFixed(1), unit: "s" };
  // Text without a leading number is shown as it came; only null and undefined give the
  // placeholder.
  return { value: isMeasured(ms) ? String(Math.round(ms)) : String(ping ?? NO_FIGURE), unit: "ms" };
}

export const lossFigure = (percent: number | undefined): Figure => ({
  value: isMeasured(percent) ? String(Math.round(percent)) : NO_FIGURE,
  unit: "%",
});

export type Coordinate = number | string | undefined;

const isEmpty = (coordinate: Coordinate) => coordinate === undefined || coordinate === "";

/** "(40.713, -74.006)"; empty without either coordinate. */
export function coordinatesText(lat: Coordinate, long: Coordinate): string {
  if (isEmpty(lat) && isEmpty(long)) return "";
  // A single missing coordinate is written as a bare 0, so "0" with undefined gives "(0.000, 0)".
  const written = (coordinate: Coordinate) => (isEmpty(coordinate) ? "0" : Number(coordinate).toFixed(3));
  return `(${written(lat)}, ${written(long)})`;
}
