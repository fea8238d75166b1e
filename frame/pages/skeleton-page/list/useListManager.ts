/*
 * Keeps a list's cards and their flags in a reducer and hands out what the list needs to draw them
 * and to report what is in view. New data replaces the state, viewability rules and cards change
 * it through dispatch, and the names in view live in one object beside it.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { type ReactElement, useCallback, useLayoutEffect, useMemo, useReducer, useRef } from "react";
import {
  type ListItem,
  type ListItemsDispatch,
  listItemsInitialState,
  listItemsReducer,
  setListItems,
  type ViewableItems,
} from "./listItems";
import type { ListRow } from "./sections";
import { getViewabilityConfigCallbackPairs, type ViewableItemsChanged } from "./viewability";

type RenderRow = (info: { item: ListRow; index: number }) => ReactElement | null | undefined;

export interface ListManagerOptions {
  data: ListItem[];
  renderItem?: RenderRow;
  /**
   * Used only when renderItem is not given.
   */
  getRenderItem?: (dispatch: ListItemsDispatch, viewableItems: ViewableItems) => RenderRow;
  /** The one given first stays for the list's life. */
  onViewableItemsChanged?: ViewableItemsChanged;
}

/** What a list remembers of its cards, and what follows from seeing them. */
export function useListManager(options: ListManagerOptions) {
  const { data, renderItem, getRenderItem, onViewableItemsChanged } = options;
  const [items, dispatch] = useReducer(listItemsReducer, data, (given) =>
    listItemsReducer(listItemsInitialState, setListItems(given)),
  );
  // Starts with the data the reducer began with, so the first run of the effect sends nothing.
  // Later, another array replaces all items and the flags they had gathered; callers should
  // therefore keep the array's identity while its content stays the same.
  const shown = useRef(data);
  useLayoutEffect(() => {
    if (shown.current === data) return;
    shown.current = data;
    dispatch(setListItems(data));
  }, [data]);

  // The viewability rules write into this object, which causes no new drawing.
  const viewableItems = useConst<ViewableItems>(() => ({ itemsNames: [] }));
  const viewabilityConfigCallbackPairs = useConst(() =>
    getViewabilityConfigCallbackPairs({ dispatch, viewableItems, onViewableItemsChanged }),
  );

  const render = useMemo(
    () => renderItem ?? getRenderItem?.(dispatch, viewableItems),
    [renderItem, getRenderItem, viewableItems],
  );
  const renderItemProp = useCallback(
    (info: { item: ListRow; index: number }) => render?.(info) ?? null,
    [render],
  );

  return { renderItemProp, viewabilityConfigCallbackPairs, items, dispatch };
}
