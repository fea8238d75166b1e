/*
 * Checks the ring's geometry at its delicate spots: the way from station to point and back, the
 * gap between the ends, and the flag for large arcs.
 */
import { expect, it } from "vitest";
import {
  arcTo,
  getStationProgress,
  getStationRadian,
  MAX_PROGRESS,
  pointAt,
  progressNear,
  radianOf,
  stationNear,
} from "./geometry";

it("finds each station again where it is drawn, for every number of plans", () => {
  for (let count = 1; count <= 7; count++)
    for (let station = 1; station <= count; station++) {
      const progress = getStationProgress(station, count);
      const found = progressNear(pointAt(getStationRadian(station, count)), progress);
      expect(found).toBeCloseTo(progress);
      expect(stationNear(found, count)).toBe(station);
    }
  expect(getStationProgress(5, 5)).toBe(MAX_PROGRESS);
});

it("keeps a thumb at its end when the finger slips through the ring's gap", () => {
  // x is 260 / 2 + 2 = 132, just left of the centre at 140, and y is far below it: a raw progress
  // of about 1.17, past the end.
  const inGap = { x: pointAt(0).x / 2 + 2, y: 10_000 };
  expect(progressNear(inGap, MAX_PROGRESS)).toBe(MAX_PROGRESS);
  expect(progressNear(inGap, 0.1)).toBe(0);
  // This point lies on the ring, but 0.05 is more than half the ring away from 1, so it counts as
  // a jump.
  const beginning = pointAt(radianOf(0.05));
  expect(progressNear(beginning, MAX_PROGRESS)).toBe(MAX_PROGRESS);
});

it.each([
  { progress: 0.6, isLarge: "0" },
  { progress: 2 / 3, isLarge: "1" },
  { progress: 1, isLarge: "1" },
])("draws the long way round from half a turn on: $progress", ({ progress, isLarge }) => {
  // Split at commas, the path has the large-arc flag as its fifth part.
  expect(arcTo(radianOf(progress)).split(",")[4]).toBe(isLarge);
});
