/** The first and the last page of which something shows. */
export type PagesInView = { first: number; last: number };

// Scroll positions are rounded, so a hundredth of a page is none.
const TOLERANCE = 0.01;

export function pagesInView(offset: number, width: number, pageCount: number): PagesInView {
  if (width <= 0 || pageCount === 0) return { first: 0, last: -1 };
  const position = Math.min(Math.max(offset / width, 0), pageCount - 1);
  return { first: Math.floor(position + TOLERANCE), last: Math.ceil(position - TOLERANCE) };
}
