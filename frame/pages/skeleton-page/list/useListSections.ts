import { useConst } from "@quarvel/core/utils/hooks";
import { useMemo } from "react";
import type { ListItem } from "./listItems";
import { toRows, toSections } from "./sections";
import { type ListManagerOptions, useListManager } from "./useListManager";

/** The list's memory together with its rows: cards with their places, and what separates the sections. */
export function useListSections(options: ListManagerOptions) {
  const list = useListManager(options);
  // An item that has not changed keeps its copy, so that its card is not drawn again.
  const placed = useConst(() => new WeakMap<ListItem, ListItem>());

  const sectionsItems = useMemo(() => {
    const withPosition = (item: ListItem, index: number): ListItem => {
      const known = placed.get(item);
      if (known?.positionIndex === index + 1) return known;
      const copy = { ...item, positionIndex: index + 1 };
      placed.set(item, copy);
      return copy;
    };
    return toRows(toSections(list.items.map(withPosition)));
  }, [list.items, placed]);

  return { ...list, sectionsItems };
}
