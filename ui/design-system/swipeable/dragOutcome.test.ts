/*
 * Checks where a drag ends from its distance alone, without a gesture or a row. The cases sit on
 * and just below the limits.
 */
import { expect, it } from "vitest";
import { dragOutcome } from "./dragOutcome";

/**
 * The wider side sets the limit for both directions, so 70 to the right closes although that
 * button measures 60. A full swipe starts at 400 * 0.5 = 200.
 */
const sizes = { leftSide: 60, rightSide: 90, wrapper: 400 };
const rules = { disableLeftSwipe: false, disableRightSwipe: false, dismissThreshold: 0.5 };

it.each([
  { travel: -89, outcome: { kind: "close" } },
  { travel: -90, outcome: { kind: "open", offset: -90 } },
  { travel: 70, outcome: { kind: "close" } },
  { travel: 95, outcome: { kind: "open", offset: 60 } },
  { travel: -200, outcome: { kind: "fullSwipe", direction: "left" } },
  { travel: -380, change: { disableLeftSwipe: true }, outcome: { kind: "refused" } },
  { travel: 95, change: { disableLeftSwipe: true }, outcome: { kind: "open", offset: 60 } },
])("a drag of $travel points ends in $outcome.kind", ({ travel, change, outcome }) => {
  expect(dragOutcome(travel, sizes, { ...rules, ...change })).toEqual(outcome);
});
