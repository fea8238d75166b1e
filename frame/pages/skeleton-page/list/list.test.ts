/*
 * Checks how a list groups its cards into sections, flags those that are to leave, and reacts to
 * what scrolls in and out of view. Nothing is drawn: items go straight through the section
 * functions and the reducer, while the viewability rules get hand-made tokens and a mock dispatch
 * whose payloads are then read.
 */
import type { ViewToken } from "react-native";
import { expect, it, vi } from "vitest";
import {
  type ListItem,
  listItemsInitialState,
  listItemsReducer,
  markImpressionSentItems,
  markViewableListItems,
  resetListItems,
  setListItems,
  updateListItems,
} from "./listItems";
import { keysOf, type ListRow, sectionHasItems, toRows, toSections } from "./sections";
import { getViewabilityConfigCallbackPairs } from "./viewability";

/**
 * Without a section the title is an empty string as well, so toRows puts no header or footer
 * around the item.
 */
const item = (name: string, section = "", flags: Partial<ListItem> = {}): ListItem => ({
  name,
  sectionId: section,
  sectionTitle: section && `About ${section}`,
  ...flags,
});

// Only neighbours join, so tv, none, tv, tv make three sections. The second tv and the second A
// get the suffix 2.
it("gives each titled section its header and footer, and every row a key of its own", () => {
  const rows = toRows(toSections([item("A", "tv"), item("B"), item("C", "tv"), item("A", "tv")]));
  expect(keysOf(rows)).toEqual([
    ...["section header tv", "A", "section footer tv"],
    "B",
    ...["section header tv 2", "C", "A 2", "section footer tv 2"],
  ]);
});

it("drops the heading over cards that are all about to leave", () => {
  const leaving = [item("A", "tv", { isDismissible: true }), item("B", "tv", { isStale: true })];
  expect(toSections(leaving).map(sectionHasItems)).toEqual([false]);
  expect(toSections([...leaving, item("C", "tv")]).map(sectionHasItems)).toEqual([true]);
});

// ORDER_CARD is on the reducer's list of names that stay dismissible even out of view; OFFER
// becomes removable there.
it.each([
  { when: "in view", name: "OFFER", inView: ["OFFER"], flag: "isDismissible" },
  { when: "out of view", name: "OFFER", inView: [], flag: "isRemovable" },
  { when: "out of view", name: "ORDER_CARD", inView: [], flag: "isDismissible" },
])("$name asks to leave while $when: $flag", ({ name, inView, flag }) => {
  const items = listItemsReducer([item(name), item("BILL")], {
    ...updateListItems({
      removableItemsNames: [],
      dismissibleItemsNames: name,
      viewableItems: { itemsNames: inView },
    }),
  });
  expect(items).toEqual([item(name, "", { [flag]: true }), item("BILL")]);
});

it("lets a card that was fetched anew be reported anew", () => {
  const actions = [
    setListItems([item("BILL")]),
    markViewableListItems(["BILL"]),
    markImpressionSentItems(["BILL"]),
  ];
  // The impression makes BILL due for the reset. A card with content and no impression sent would
  // get the same array back.
  const seen = actions.reduce(listItemsReducer, listItemsInitialState);
  expect(seen).toEqual([item("BILL", "", { isViewable: true, impressionSent: true })]);
  expect(listItemsReducer(seen, resetListItems(["BILL"]))).toEqual([item("BILL", "", { isViewable: true })]);
});

it("takes out a card that leaves below, never one above what the customer looks at", () => {
  const dispatch = vi.fn();
  const viewableItems = { itemsNames: [] };
  const [, , leaving, stale] = getViewabilityConfigCallbackPairs({ dispatch, viewableItems });
  const token = (name: string, index: number, isViewable: boolean): ViewToken<ListRow> => ({
    item: item(name, "", { isDismissible: true }),
    key: name,
    index,
    isViewable,
  });
  const bill = token("BILL", 1, true);

  // BILL at index 1 is the last row in view, so index 0 counts as above it and index 2 as below.
  leaving!.onViewableItemsChanged!({ viewableItems: [bill], changed: [token("ABOVE", 0, false)] });
  expect(dispatch).not.toHaveBeenCalled();
  leaving!.onViewableItemsChanged!({ viewableItems: [bill], changed: [token("BELOW", 2, false)] });
  expect(dispatch.mock.lastCall?.[0].payload).toEqual({ removableItemsNames: ["BELOW"], viewableItems });
  // The rule writes into the object it was given, so the test's own reference shows the new names.
  expect(viewableItems.itemsNames).toEqual(["BILL"]);

  stale!.onViewableItemsChanged!({ viewableItems: [bill], changed: [bill] });
  expect(dispatch.mock.lastCall?.[0].payload).toEqual(["BILL"]);
});
