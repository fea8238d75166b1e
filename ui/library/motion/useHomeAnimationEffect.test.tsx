/*
 * Takes the hook through a series of home animation states and checks where a bar's opacity, scale
 * and offset come to rest, and whether the hook reports that it is done.
 */
import { HomeAnimationState } from "@quarvel/core/utils/hooks";
import { useSharedValue } from "react-native-reanimated";
import { expect, it } from "vitest";
import { renderHook } from "vitest-browser-react";
import { BAR_HEIGHT_BOTTOM, BarPosition } from "./bars";
import { useHomeAnimationEffect } from "./useHomeAnimationEffect";

const { Enabled, ShowSearchBar, ShowBottomBar, Completed } = HomeAnimationState;
const { TOP, BOTTOM } = BarPosition;

// The top bar follows `ShowSearchBar` and never leaves its place. The bottom bar waits for
// `ShowBottomBar`, 56 + 34 = 90 lower until then. `Completed` leaves it hidden but back at offset
// 0.
it.each([
  { bar: TOP, steps: [Enabled, ShowSearchBar], at: { opacity: 1, scale: 1, translateY: 0 } },
  { bar: TOP, steps: [Enabled, ShowBottomBar], at: { opacity: 0, scale: 0, translateY: 0 } },
  {
    bar: BOTTOM,
    steps: [Enabled, ShowSearchBar],
    at: { opacity: 0, scale: 0, translateY: BAR_HEIGHT_BOTTOM },
  },
  {
    bar: BOTTOM,
    steps: [Enabled, ShowSearchBar, ShowBottomBar],
    at: { opacity: 1, scale: 1, translateY: 0 },
  },
  { bar: BOTTOM, steps: [Enabled, Completed], at: { opacity: 0, scale: 0, translateY: 0 }, isOver: true },
])("the $bar bar after $steps stands at $at", async ({ bar, steps, at, isOver = false }) => {
  const { result, rerender } = await renderHook(
    ({ state }: { state: HomeAnimationState } = { state: Enabled }) => {
      const values = { opacity: useSharedValue(1), scale: useSharedValue(1), translateY: useSharedValue(0) };
      const isDone = useHomeAnimationEffect({ homeAnimationState: state, barPosition: bar, ...values });
      return { values, isDone };
    },
  );
  // One render per state, so the hook sees each change in order.
  for (const state of steps) await rerender({ state });
  const { values, isDone } = result.current;
  // The values may still be moving after the last render, so they are polled.
  await expect
    .poll(() => Object.fromEntries(Object.entries(values).map(([name, { value }]) => [name, value])))
    .toEqual(at);
  expect(isDone).toBe(isOver);
});
