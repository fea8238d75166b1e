/*
 * Narrows the lines to one category if asked, then sorts a copy, so the caller's array keeps its
 * order.
 */
import type { DeviceSelectionItem } from "@quarvel/features/upgrade/state";

type SortedBy = Pick<DeviceSelectionItem, "subscriberNumber" | "nickName" | "category">;

/** The chosen line first, then those with a name by it, then the others by their number. */
export function sortDevices<Line extends SortedBy>(
  selectedNumber: string | undefined,
  lines: Line[],
  isOneCategory = false,
  wanted?: string,
): Line[] {
  // A line without a category passes for any wanted one. If none fits, the first line stands in,
  // so the result is empty only when the input is.
  const ofCategory = lines.filter(({ category }) => !category || category === wanted);
  const taken = isOneCategory ? (ofCategory.length > 0 ? ofCategory : lines.slice(0, 1)) : lines;
  const rankOf = ({ subscriberNumber, nickName }: Line) =>
    subscriberNumber === selectedNumber ? 0 : nickName ? 1 : 2;
  const keyOf = ({ subscriberNumber, nickName }: Line) => nickName?.toLowerCase() || subscriberNumber;
  return [...taken].sort(
    (one, other) => rankOf(one) - rankOf(other) || byCharacters(keyOf(one), keyOf(other)),
  );
}

/**
 * Compares code units, not by locale: "émile" comes after "zed", and "10" before "9".
 */
const byCharacters = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);
