import type { ListRow } from "./listRow";

export const keyExtractor = ({ id }: { id: string }) => id;

export function areArraysEqualUnordered(one: readonly string[], other: readonly string[]): boolean {
  if (one.length !== other.length) return false;
  const sorted = (ids: readonly string[]) => [...ids].sort((a, b) => a.localeCompare(b));
  const otherSorted = sorted(other);
  return sorted(one).every((id, index) => id === otherSorted[index]);
}

export type SetSelection = (next: string[] | ((before: string[]) => string[])) => void;

/** Told of every change; answers a true value when it has dealt with it and the setter need not be called. */
export type OnSelectionChange = (selectedItemsId: string[], item: ListRow, isSelected: boolean) => unknown;

type Selection = {
  keyExtractor?: (item: ListRow) => string;
  selectedItemsId?: readonly string[];
  setSelectedItemsId?: SetSelection;
  multiple?: boolean;
  onChange?: OnSelectionChange;
};

/** Works out what the press of a row selects, and tells it to whom it concerns. */
export function handleListItemPress(
  item: ListRow,
  { keyExtractor, selectedItemsId = [], setSelectedItemsId, multiple = false, onChange }: Selection,
) {
  if (!keyExtractor) return;
  const id = keyExtractor(item);
  const next = multiple ? toggled(selectedItemsId, id) : [id];
  if (areArraysEqualUnordered(next, selectedItemsId)) return;
  if (onChange?.(next, item, next.includes(id))) return;
  setSelectedItemsId?.(next);
}

const toggled = (ids: readonly string[], id: string) =>
  ids.includes(id) ? ids.filter((selected) => selected !== id) : [...ids, id];
