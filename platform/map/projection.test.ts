/*
 * Checks the projection by its own inverse and by known lengths, around Dallas in a frame of 390
 * by 600 points.
 */
import { expect, it } from "vitest";
import { cameraFor, fromFrame, pointsPerMeter, regionOf, toFrame } from "./projection";

const frame = { width: 390, height: 600 };
const dallas = { latitude: 32.7767, longitude: -96.797, latitudeDelta: 0.2, longitudeDelta: 0.2 };

it("shows the whole region and gives pressed places back", () => {
  // The width decides here: 390 / (0.2 / 360) makes the world 702,000 points wide, while the
  // height alone would allow more. So about 0.259 degrees of latitude are seen instead of 0.2.
  const camera = cameraFor(dallas, frame);
  expect(toFrame(dallas, camera, frame)).toEqual({ x: 195, y: 300 });
  const seen = regionOf(camera, frame);
  expect(seen.longitudeDelta).toBeCloseTo(0.2, 6);
  expect(seen.latitudeDelta).toBeGreaterThan(0.2);

  const corner = { latitude: 32.85, longitude: -96.88 };
  const there = fromFrame(toFrame(corner, camera, frame), camera, frame);
  expect(there.latitude).toBeCloseTo(corner.latitude, 9);
  expect(there.longitude).toBeCloseTo(corner.longitude, 9);
});

it("draws a kilometre as long as the map does", () => {
  const camera = cameraFor(dallas, frame);
  // One kilometre is 0.008983 degrees of latitude.
  const north = toFrame({ ...dallas, latitude: dallas.latitude + 0.008983 }, camera, frame);
  // Both come to about 20.8 points, and may differ by less than half a point.
  expect(1000 * pointsPerMeter(dallas, camera)).toBeCloseTo(300 - north.y, 0);
});
