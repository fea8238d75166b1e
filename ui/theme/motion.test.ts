/*
 * Compares three of the easing curves, both ends included, with React Native's own Bézier curves
 * or, for the linear one, with time itself. Values may differ by less than 0.00005.
 */
import { Easing } from "react-native";
import { expect, it } from "vitest";
import { customEasing } from "./motion";

it.each([
  { name: "efficientOutApp", curve: Easing.bezier(0.2, 0.1, 0, 1) },
  { name: "cubicInOutApp", curve: Easing.bezier(0.65, 0, 0.35, 1) },
  { name: "linear", curve: (time: number) => time },
] as const)("$name follows its curve", ({ name, curve }) => {
  for (const time of [0, 0.01, 0.25, 0.5, 0.9, 1]) {
    expect(customEasing[name](time)).toBeCloseTo(curve(time), 4);
  }
});
