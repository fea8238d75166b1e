/*
 * Checks how createAction turns a type given as text into an action, and that
 * createSelectorFromPath keeps its selectors.
 */
import { afterEach, expect, it } from "vitest";
import { clearActionRegistry, createAction, createSelectorFromPath, registerSliceActions } from ".";

// The registry is one map for the whole module, so creators would otherwise last into the next
// case.
afterEach(clearActionRegistry);

it.each([
  { type: "load", sliceName: "page", made: { type: "page/load", payload: 1 } },
  { type: "other/load", sliceName: "page", made: { type: "other/load", payload: 1 } },
  { type: "cart/add", sliceName: "page", made: { type: "cart/add", payload: { amount: 1 } } },
  { type: "add", sliceName: "page", made: { type: "bag/add", payload: { amount: 1 } } },
])("makes $made of $type", ({ type, sliceName, made }) => {
  const adding = (slice: string) => ({
    add: (amount: number) => ({ type: `${slice}/add`, payload: { amount } }),
  });
  // The order counts: both slices register a bare "add" and the later one keeps it, so "add" gives
  // "bag/add" even for the slice "page".
  registerSliceActions("cart", adding("cart"));
  registerSliceActions("bag", adding("bag"));
  expect(createAction(type, 1, sliceName)).toEqual(made);
});

it("reads a path of the store with the same selector each time", () => {
  const select = createSelectorFromPath("page", "line.usedGb");
  expect(select).toBe(createSelectorFromPath("page", "line.usedGb"));
  expect(select({ page: { line: { usedGb: 0 } } })).toBe(0);
  expect(select({ page: { line: 5 } })).toBeUndefined();
  expect(select({})).toBeUndefined();
});
