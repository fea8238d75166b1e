import type { SkeletonCardEntry } from "@quarvel/core/types";
import { getAsArray } from "@quarvel/core/utils/pure";
import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";

/** A card's place in the page's list, with what the customer has seen of it. */
export interface ListItem extends SkeletonCardEntry {
  sectionId?: string;
  sectionTitle?: string;
  /** All cards whose data come with this one's. */
  groupCardNames?: string[];
  /** Counted from 1 over the whole list. */
  positionIndex?: number;

  isViewable?: boolean;
  /** The card has nothing more to say and may leave once the customer has moved on. */
  isDismissible?: boolean;
  isRemovable?: boolean;
  isStale?: boolean;
  impressionSent?: boolean;
}

/** Names of the cards in view, kept outside of the drawing. */
export interface ViewableItems {
  itemsNames: string[];
}

interface ListItemsUpdate {
  removableItemsNames: string | string[];
  dismissibleItemsNames?: string | string[];
  viewableItems: ViewableItems;
}

/** These leave in the customer's sight or not at all: their content comes and goes. */
const ALWAYS_DISMISSIBLE = [
  "ORDER_SUMMARY_CARD",
  "ORDER_CARD",
  "RECENTLY_VIEWED_CARD",
  "WAL_ENGAGED_CARD",
  "SLIM_RECENTLY_VIEWED_CARD",
  "SLIM_ONBOARDING_CARD",
];

/** Sorts cards that ask to leave: what is out of sight can go at once. */
export function getFixedListItemsUpdate(update: ListItemsUpdate) {
  const removable = getAsArray(update.removableItemsNames);
  const asking = getAsArray(update.dismissibleItemsNames);
  const isInSight = (name: string) =>
    update.viewableItems.itemsNames.includes(name) || ALWAYS_DISMISSIBLE.includes(name);
  return {
    dismissibleItemsNames: asking.filter(isInSight),
    removableItemsNames: [...removable, ...asking.filter((name) => !isInSight(name))],
  };
}

export function getNewItems(
  items: ListItem[],
  { dismissibleItemsNames, removableItemsNames }: ReturnType<typeof getFixedListItemsUpdate>,
): ListItem[] {
  return items.map((item) => {
    if (dismissibleItemsNames.includes(item.name)) return { ...item, isDismissible: true };
    return removableItemsNames.includes(item.name) ? { ...item, isRemovable: true } : item;
  });
}

const flagged = (items: ListItem[], names: string[], flag: "isViewable" | "isStale" | "impressionSent") =>
  items.map((item) => (names.includes(item.name) && !item[flag] ? { ...item, [flag]: true } : item));

export const listItemsInitialState: ListItem[] = [];

const slice = createSlice({
  name: "listItems",
  initialState: listItemsInitialState,
  reducers: {
    setListItems: (_items, { payload }: PayloadAction<ListItem[]>) => payload,
    markViewableListItems: (items, { payload }: PayloadAction<string[]>) =>
      flagged(items, payload, "isViewable"),
    markStaleListItems: (items, { payload }: PayloadAction<string[]>) => flagged(items, payload, "isStale"),
    markImpressionSentItems: (items, { payload }: PayloadAction<string[]>) =>
      flagged(items, payload, "impressionSent"),
    updateListItems: (items, { payload }: PayloadAction<ListItemsUpdate>) =>
      getNewItems(items, getFixedListItemsUpdate(payload)),
    resetListItems: (draft, { payload }: PayloadAction<string[]>) => {
      const items = original(draft) as ListItem[];
      const isDue = (item: ListItem) =>
        payload.includes(item.name) && (!hasContent(item) || item.impressionSent);
      // Every card that arrives asks for this: with nothing to forget, the list is not drawn again.
      if (!items.some(isDue)) return items;
      return items.map((item) => {
        if (!isDue(item)) return item;
        // What is in view stays in view: the list would not tell again.
        const { isDismissible, isRemovable, isStale, impressionSent, ...fresh } = item;
        return fresh;
      });
    },
  },
});

export const listItemsReducer = slice.reducer;
export const {
  setListItems,
  markViewableListItems,
  markStaleListItems,
  markImpressionSentItems,
  updateListItems,
  resetListItems,
} = slice.actions;

type ListItemsAction = ReturnType<(typeof slice.actions)[keyof typeof slice.actions]>;
export type ListItemsDispatch = (action: ListItemsAction) => void;

/** Whether the card still shows something that it stands for. */
export const hasContent = ({ isDismissible, isRemovable, isStale }: ListItem): boolean =>
  !isDismissible && !isRemovable && !isStale;
