/*
 * Pins the drawer's arithmetic at its borders: the tap distance, which still counts as a tap at
 * exactly 5, the height limits, the fades and the unmeasured state.
 */
import { expect, it } from "vitest";
import {
  calculateFadeInValue,
  calculateFadeOutValue,
  calculateModalHeight,
  calculateModalMaxHeight,
  shouldCardCollapse,
} from "./geometry";

it.each([
  { move: "a shaky tap on the bar", dy: 5, isCollapsed: true, collapses: false },
  { move: "a shaky tap on the open sheet", dy: -5, isCollapsed: false, collapses: true },
  { move: "a drag down", dy: 5.5, isCollapsed: false, collapses: true },
  { move: "a drag up", dy: -5.5, isCollapsed: true, collapses: false },
  { move: "a drag down on the bar", dy: 40, isCollapsed: true, collapses: true },
])("$move ends where it leads", ({ dy, isCollapsed, collapses }) => {
  expect(shouldCardCollapse({ dy }, isCollapsed)).toBe(collapses);
});

it("follows the finger within its limits, and fades without a jump or a division by zero", () => {
  // From 300, a travel of -500 asks for 800 and is held at 600; 50 gives 250; 250 asks for 50 and
  // is raised to 100.
  expect([-500, 50, 250].map((travel) => calculateModalHeight(300, travel, 100, 600))).toEqual([
    600, 250, 100,
  ]);
  expect([5, 10, 15].map((value) => calculateFadeInValue(value, 5, 15))).toEqual([0, 0.5, 1]);
  // With equal ends the first comparison returns 0 before any division.
  expect([calculateFadeInValue(5, 5, 5), calculateFadeOutValue(5, 5, 5)]).toEqual([0, 1]);
  expect([calculateModalMaxHeight(400, 60, 20), calculateModalMaxHeight(400, 0, 20)]).toEqual([480, "auto"]);
});
