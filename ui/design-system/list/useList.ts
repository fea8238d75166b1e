import { useConst } from "@quarvel/core/utils/hooks";
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from "react";
import type { ListItemProps } from "./ListItem";
import type { ListRow } from "./listRow";
import { handleListItemPress, type OnSelectionChange, type SetSelection } from "./selection";

export type ListHandle = {
  clear: () => void;
  selectItems: (ids: string[]) => void;
  deselectItems: (ids: string[]) => void;
  /** Menus only. */
  scrollToOffset?: (target: { offset: number; animated?: boolean }) => void;
};

export type UseListProps = {
  data: readonly ListRow[];
  selectedItemsId?: string[];
  setSelectedItemsId?: SetSelection;
  /** Several rows may be selected at once. */
  multiple?: boolean;
  /** The row that is outlined. */
  activeItemId?: string;
  onChange?: OnSelectionChange;
  testID?: string;
};

/** What the lists have in common: their selection, and what a parent can ask of them. */
export function useList(props: UseListProps, keyExtractor: (item: ListRow) => string, ref?: Ref<ListHandle>) {
  const { data, selectedItemsId, setSelectedItemsId, onChange, activeItemId, testID } = props;

  useImperativeHandle(ref, () => {
    const selected = selectedItemsId ?? [];
    return {
      clear: () => setSelectedItemsId?.([]),
      selectItems: (ids) => ids?.length && setSelectedItemsId?.([...new Set([...selected, ...ids])]),
      deselectItems: (ids) => ids && setSelectedItemsId?.(selected.filter((id) => !ids.includes(id))),
    };
  });

  const pressOf = useRowPresses(props, keyExtractor);
  const isSelectable = !!setSelectedItemsId || (!!onChange && !!selectedItemsId);

  const getItemProps = (item: ListRow): ListItemProps => ({
    item,
    onPress: isSelectable ? pressOf(item) : undefined,
    isSelected: !!selectedItemsId?.includes(item.id) && data.includes(item),
    active: activeItemId === item.id,
    testID: testID && `${testID}_${item.id}`,
  });
  return { getItemProps };
}

/** Each row keeps its handler, so that scrolling and choosing draw only the rows that change. */
function useRowPresses(props: UseListProps, keyExtractor: (item: ListRow) => string) {
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const presses = useConst(() => new WeakMap<ListRow, () => void>());

  return (item: ListRow) => {
    const press = presses.get(item) ?? (() => handleListItemPress(item, { ...latest.current, keyExtractor }));
    presses.set(item, press);
    return press;
  };
}
