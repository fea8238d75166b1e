/*
 * Rewrites ordered lists in HTML text as rows of div elements, whose class names match the keys of
 * the styles exported beside them.
 */
import { Space } from "@quarvel/ui/design-system/tokens";

/**
 * Matching stops at the first closing tag, so two lists in a row stay apart and each counts from
 * one.
 */
const ORDERED_LIST = /<ol\b[^>]*>([\s\S]*?)<\/ol>/gi;
const LIST_ITEM = /<li\b[^>]*>([\s\S]*?)<\/li>/gi;

const numbered = ([, content = ""]: string[], index: number) =>
  `<div class="listItem"><div class="listMarkerWrapper"><span class="listMarker">${index + 1})</span></div>` +
  `<div class="listContent">${content.trim()}</div></div>`;

/** Writes the numbers of ordered lists out, as "1)". */
export const transformOrderedListsForV5 = (html: string) =>
  html.replace(
    ORDERED_LIST,
    (list, items: string) => [...items.matchAll(LIST_ITEM)].map(numbered).join("") || list,
  );

/** Places the numbers beside their words; for `classesStyles`. */
export const orderedListStyles = {
  listItem: { flexDirection: "row", marginBottom: Space.xs },
  listMarkerWrapper: { marginRight: Space.xs },
  listContent: { flex: 1 },
} as const;
