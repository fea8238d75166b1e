/*
 * Pins down the conversion of stops: at 50 percent 0.75 / 0.5 is capped at 1, and at zero the
 * places come back unchanged.
 */
import { expect, it } from "vitest";
import { relativeLocations } from "./relativeLocations";

it.each([
  { percent: 50, stops: [0, 0.5, 1, 1] },
  { percent: 100, stops: [0, 0.25, 0.5, 1] },
  { percent: 0, stops: [0, 0.25, 0.5, 1] },
])("with $percent percent used, colours keep their places on the track", ({ percent, stops }) => {
  expect(relativeLocations(percent, [0, 0.25, 0.5, 1])).toEqual(stops);
});
