/*
 * Turns what the list reports about visible rows into actions on its items. Four rules watch the
 * same rows with their own thresholds: one passes the report on, one marks cards as seen, one
 * removes dismissible cards that have left below, and one marks dismissible cards stale after a
 * longer look. The third also keeps the shared names in view up to date.
 */
import type { ViewabilityConfigCallbackPairs, ViewToken } from "react-native";
import {
  type ListItem,
  type ListItemsDispatch,
  markStaleListItems,
  markViewableListItems,
  updateListItems,
  type ViewableItems,
} from "./listItems";
import type { ListRow } from "./sections";

export type ViewableItemsChanged = (info: {
  viewableItems: ViewToken<ListRow>[];
  changed: ViewToken<ListRow>[];
}) => void;

/**
 * Section headers and footers have no name and drop out here.
 */
const itemsIn = (tokens: ViewToken<ListRow>[]): ListItem[] =>
  tokens.map(({ item }) => item).filter((row): row is ListItem => "name" in row);
const namesIn = (tokens: ViewToken<ListRow>[]) => itemsIn(tokens).map(({ name }) => name);

/**
 * Separators count too. With nothing in view it gives -1, so a card that leaves from any known
 * index counts as below.
 */
const lastIndexOf = (tokens: ViewToken<ListRow>[]) => Math.max(-1, ...tokens.map(({ index }) => index ?? -1));

/** What follows from cards coming into view and leaving it. The list keeps these rules for its whole life. */
export function getViewabilityConfigCallbackPairs({
  dispatch,
  viewableItems: inView,
  onViewableItemsChanged,
}: {
  dispatch: ListItemsDispatch;
  viewableItems: ViewableItems;
  onViewableItemsChanged?: ViewableItemsChanged;
}): ViewabilityConfigCallbackPairs {
  const rule = (
    itemVisiblePercentThreshold: number,
    minimumViewTime: number,
    onChange: ViewableItemsChanged,
  ) => ({
    viewabilityConfig: { itemVisiblePercentThreshold, minimumViewTime },
    onViewableItemsChanged: onChange as ViewabilityConfigCallbackPairs[number]["onViewableItemsChanged"],
  });

  return [
    rule(5, 0, (info) => onViewableItemsChanged?.(info)),

    rule(70, 500, ({ viewableItems }) => {
      // Needs 70 percent of a row in view for 500 ms. This only sets the flag; scrolling away does
      // not clear it.
      if (viewableItems.length) dispatch(markViewableListItems(namesIn(viewableItems)));
    }),

    rule(5, 0, ({ viewableItems, changed }) => {
      // Replaces the names inside the shared object, before the dispatch below passes that object
      // on.
      inView.itemsNames = namesIn(viewableItems);
      const last = lastIndexOf(viewableItems);
      // Taking out a card above would move what the customer looks at.
      const gone = changed.filter(({ isViewable, index }) => !isViewable && (index ?? -1) > last);
      const removableItemsNames = itemsIn(gone)
        .filter(({ isDismissible }) => isDismissible)
        .map(({ name }) => name);
      if (removableItemsNames.length) {
        dispatch(updateListItems({ removableItemsNames, viewableItems: inView }));
      }
    }),

    rule(5, 3000, ({ changed }) => {
      // Only cards that have just met the 3000 ms count, not those leaving. Once stale, a card no
      // longer holds up its section's heading.
      const stale = itemsIn(changed.filter(({ isViewable }) => isViewable)).filter(
        ({ isDismissible }) => isDismissible,
      );
      if (stale.length) dispatch(markStaleListItems(stale.map(({ name }) => name)));
    }),
  ];
}
