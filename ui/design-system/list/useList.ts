import { type Ref, useImperativeHandle } from "react";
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

  const isSelectable = !!setSelectedItemsId || (!!onChange && !!selectedItemsId);

  const getItemProps = (item: ListRow): ListItemProps => ({
    item,
    onPress: isSelectable ? () => handleListItemPress(item, { ...props, keyExtractor }) : undefined,
    isSelected: data.includes(item) && !!selectedItemsId?.includes(item.id),
    active: activeItemId === item.id,
    testID: testID && `${testID}_${item.id}`,
  });
  return { getItemProps };
}
