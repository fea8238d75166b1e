/*
 * Sends a table of presses through handleListItemPress and checks what the setter and the listener
 * are told. A case whose next is undefined expects neither to be called.
 */
import { expect, it, vi } from "vitest";
import { handleListItemPress, keyExtractor } from "./selection";

const row = (id: string) => ({ id, data: { content: {} } });

it.each([
  { what: "a choice of one moves on", selected: ["a"], press: "b", next: ["b"] },
  { what: "the chosen one stays chosen", selected: ["b"], press: "b", next: undefined },
  {
    what: "another one is added at the end",
    multiple: true,
    selected: ["b", "a"],
    press: "0",
    next: ["b", "a", "0"],
  },
  { what: "a chosen one is taken out", multiple: true, selected: ["b", "a"], press: "b", next: ["a"] },
  { what: "the first choice is made", selected: undefined, press: "a", next: ["a"] },
])("$what", ({ selected, press, next, multiple }) => {
  const setSelectedItemsId = vi.fn();
  const onChange = vi.fn();
  const selection = { keyExtractor, selectedItemsId: selected, setSelectedItemsId, multiple };
  handleListItemPress(row(press), { ...selection, onChange });
  expect(setSelectedItemsId.mock.calls).toEqual(next ? [[next]] : []);
  // The last argument says whether the pressed row is now selected: taking "b" out of ["b", "a"]
  // reports ["a"] and false.
  expect(onChange.mock.calls).toEqual(next ? [[next, row(press), next.includes(press)]] : []);

  // This listener returns the ids, a true value, so the setter must not run again and its count
  // stays as the first press left it.
  handleListItemPress(row(press), { ...selection, onChange: (ids) => ids });
  expect(setSelectedItemsId).toHaveBeenCalledTimes(next ? 1 : 0);
});
