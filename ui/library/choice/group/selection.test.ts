/*
 * Checks the selection helpers as plain functions, with a mock as the state setter so that the
 * array handed to it can be compared.
 */
import { expect, it, vi } from "vitest";
import { getInitialSelectedIndexes, setSelectedIndexesArray } from "./selection";

it("starts with the given choices", () => {
  expect(getInitialSelectedIndexes(3, [true])).toEqual([true, false, false]);
  // The count wins over the list, so the second flag is dropped.
  expect(getInitialSelectedIndexes(1, [false, true])).toEqual([false]);
});

// Without multiSelect a press moves the choice or clears it; with it, the other flags stay.
it.each([
  { multiSelect: false, before: [true, false, false], press: 2, after: [false, false, true] },
  { multiSelect: false, before: [false, false, true], press: 2, after: [false, false, false] },
  { multiSelect: true, before: [true, true, false], press: 1, after: [true, false, false] },
])("a press on $press makes $before $after", ({ multiSelect, before, press, after }) => {
  const setSelectedIndexes = vi.fn();
  setSelectedIndexesArray({ setSelectedIndexes, selectedIndex: press, selectedIndexes: before, multiSelect });
  expect(setSelectedIndexes).toHaveBeenCalledWith(after);
});
