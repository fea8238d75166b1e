import { useEffect } from "react";

const known = new WeakSet<object>();

/**
 * Hands on a list that came with a card, once. The card may be drawn anew with the same list, when the home has long
 * gone on: stored again, it would undo what the customer has just changed.
 */
export function useDeliveredList<List extends object>(
  list: List | null | undefined,
  onDelivered: (list: List) => void,
): void {
  useEffect(() => {
    if (!list || known.has(list)) return;
    known.add(list);
    onDelivered(list);
  });
}
