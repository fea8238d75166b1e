/*
 * Pins down the exact text that the figure helpers produce, mostly at the values where rounding,
 * unit or placeholder changes.
 */
import { expect, it } from "vitest";
import { coordinatesText, lossFigure, pingFigure, speedFigure } from "./figures";

/**
 * Parsing gives a real null under the type undefined, so the cases can pass what the back end
 * sends without a cast.
 */
const NULL: undefined = JSON.parse("null");

// The pairs sit around the limits: 999.6 Mbps already reads as gigabits, while a ping of exactly
// 1000 still reads in milliseconds.
it.each([
  { figure: speedFigure(undefined), shown: "-- Mbps" },
  { figure: speedFigure(NULL), shown: "-- Mbps" },
  { figure: speedFigure(0.04), shown: "0.04 Mbps" },
  { figure: speedFigure(19.96), shown: "20 Mbps" },
  { figure: speedFigure(312.4), shown: "312 Mbps" },
  { figure: speedFigure(999.6), shown: "1.0 Gbps" },
  { figure: pingFigure(NULL), shown: "-- ms" },
  { figure: lossFigure(NULL), shown: "-- %" },
  { figure: lossFigure(1.6), shown: "2 %" },
  { figure: pingFigure(12.4), shown: "12 ms" },
  { figure: pingFigure(1000), shown: "1000 ms" },
  { figure: pingFigure("1000.4"), shown: "1.0 s" },
])("a tile reads $shown", ({ figure, shown }) => {
  expect(`${figure.value} ${figure.unit}`).toBe(shown);
});

it.each([
  [40.71278, -74.0059, "(40.713, -74.006)"],
  ["0", undefined, "(0.000, 0)"],
  ["", undefined, ""],
])("the position %s, %s reads '%s'", (lat, long, shown) => {
  expect(coordinatesText(lat, long)).toBe(shown);
});
