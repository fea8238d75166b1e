/** The first and the last page of which something shows. */
export type PagesInView = { first: number; last: number };

// Scroll positions are rounded, so a hundredth of a page is none.
const TOLERANCE = 0.01;

export function pagesInView(offset: number, width: number, pageCount: number): PagesInView {
  if (width <= 0 || pageCount === 0) return { first: 0, last: -1 };
  const position = Math.min(Math.max(offset / width, 0), pageCount - 1);
  return { first: Math.floor(position + TOLERANCE), last: Math.ceil(position - TOLERANCE) };
}

/** Few pages are all drawn, so that the tallest gives the height from the start. */
const MOST_DRAWN_AT_ONCE = 12;
const DRAWN_BESIDE_VIEW = 2;

/** The pages to draw: of many, those in view and their neighbours. */
export function pagesToDraw({ first, last }: PagesInView, pageCount: number): PagesInView {
  if (pageCount <= MOST_DRAWN_AT_ONCE) return { first: 0, last: pageCount - 1 };
  return {
    // Right after pages were taken away, the view may still stand behind the last one.
    first: Math.max(Math.min(first, pageCount - 1) - DRAWN_BESIDE_VIEW, 0),
    last: Math.min(last + DRAWN_BESIDE_VIEW, pageCount - 1),
  };
}
