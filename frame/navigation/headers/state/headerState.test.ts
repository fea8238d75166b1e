/*
 * Takes one store through a run with the flag mocked on and off. The steps build on each other:
 * `init` adds the slices, and later heights depend on what was dispatched before, so their order
 * matters.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { store } from "@quarvel/core/store";
import { expect, it, vi } from "vitest";
import {
  clearHeader,
  getHeaderHeight,
  headerModule,
  selectHeaderHeight,
  selectHeaderIconToHighlightPosition,
  selectRibbonHeaderHeight,
  selectRibbonHeaderNoCapHeight,
  selectRibbonHeaderWithCapHeight,
  setAppHeaderHeight,
  setCapHeight,
  setIconToHighlightPosition,
} from ".";

const ribbon = () =>
  [selectRibbonHeaderWithCapHeight, selectRibbonHeaderNoCapHeight, selectRibbonHeaderHeight].map((select) =>
    select(store.getState()),
  );

it("keeps the height of the header that this run draws", () => {
  const flag = vi.spyOn(featureFlagsManager, "getFeatureFlag");
  // Neither slice is registered yet, so both heights fall back to 0.
  expect(getHeaderHeight()).toBe(0);

  flag.mockReturnValue(true);
  headerModule.init();
  // The starting height is 148 and the cap 32: with the cap 148, without it 148 - 32 = 116, and
  // the straight edge at 148 - 64 = 84.
  expect(ribbon()).toEqual([148, 116, 84]);
  expect(selectHeaderHeight(store.getState())).toBe(91);
  expect(getHeaderHeight()).toBe(84);
  store.dispatch(setCapHeight(0));
  expect(ribbon()).toEqual([148, 148, 148]);

  flag.mockReturnValue(false);
  // Both heights stay in the store; the flag only picks which one is read.
  expect(getHeaderHeight()).toBe(91);
  flag.mockReturnValue(true);
  expect(getHeaderHeight()).toBe(148);
  flag.mockReturnValue(false);
  setAppHeaderHeight(100);
  store.dispatch(setIconToHighlightPosition({ x: 10, y: 20 }));
  expect(selectHeaderIconToHighlightPosition(store.getState())).toEqual({ x: 10, y: 20 });
  store.dispatch(clearHeader());
  expect(selectHeaderIconToHighlightPosition(store.getState())).toBeUndefined();
  expect(getHeaderHeight()).toBe(91);
});
