/*
 * Checks the geometry on plain numbers, without rendering. The first table covers circles that
 * cross, touch or have no common point; the second lays out whole clusters and tests sizes, order
 * and overlap.
 */
import { expect, it } from "vitest";
import type { BubbleKind } from "./bubbles";
import { findNextClockwiseBubblePosition, layOutBubbles } from "./layout";

it.each([
  { circles: "that cross", r1: 10, x: 15, y: 0, r2: 10, point: [7.5, 6.61] },
  { circles: "one above the other", r1: 10, x: 0, y: -15, r2: 10, point: [6.61, -7.5] },
  { circles: "that touch", r1: 5, x: 10, y: 0, r2: 5, point: [5, 0] },
  { circles: "that are the same", r1: 5, x: 0, y: 0, r2: 5 },
  { circles: "far apart", r1: 5, x: 11, y: 0, r2: 5 },
  { circles: "one inside the other", r1: 10, x: 1, y: 0, r2: 2 },
])("finds the clockwise point of circles $circles", ({ r1, r2, x, y, point }) => {
  const found = findNextClockwiseBubblePosition({ x: 0, y: 0 }, r1, { x, y }, r2);
  // A case without a point expects undefined, which the && passes on instead of reading x from it.
  expect(found && [found.x, found.y].map((value) => Number(value.toFixed(2)))).toEqual(point);
});

/**
 * Not in order of size, so the expected sizes also show that the order of the input does not
 * matter.
 */
const ALL: BubbleKind[] = ["hotspot", "mobileData", "textMessages"];

it.each<{ kinds: BubbleKind[]; expanded?: BubbleKind; sizes: number[] }>([
  { kinds: ALL, sizes: [194, 107, 80] },
  { kinds: ALL, expanded: "hotspot", sizes: [220, 40, 40] },
  { kinds: ["mobileData", "textMessages"], expanded: "hotspot", sizes: [194, 107] },
  { kinds: [], sizes: [] },
])("keeps $kinds apart with $expanded expanded", ({ kinds, expanded, sizes }) => {
  const { places } = layOutBubbles(kinds, expanded);
  expect(places.map(({ size }) => size)).toEqual(sizes);
  // Circles are apart when their centres are further from each other than both radii together, and
  // size is a diameter.
  for (const a of places)
    for (const b of places.filter((other) => other !== a))
      expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThan((a.size + b.size) / 2);
});
