/** A stretch of a page, in points from its top. */
export interface Stretch {
  top: number;
  height: number;
}

const endOf = ({ top, height }: Stretch) => top + height;

/** How much of a stretch is on screen, as a share of its height. */
function shareInView(stretch: Stretch, view: Stretch): number {
  const shown = Math.min(endOf(stretch), endOf(view)) - Math.max(stretch.top, view.top);
  return stretch.height > 0 ? shown / stretch.height : 0;
}

const PLAYS_FROM = 0.4;
const IS_READ_FROM = 0.8;
/** Layouts are rounded. */
const HAIR = 1;

/** The last card of which enough is on screen; nothing while there is none. */
export function cardToPlay(heights: number[], top: number, view: Stretch): number | undefined {
  let start = top;
  let last: number | undefined;
  for (const [index, height] of heights.entries()) {
    if (shareInView({ top: start, height }, view) >= PLAYS_FROM) last = index;
    start += height;
  }
  return last;
}

/** What is taller than the window, as with large text, is never on screen as a whole: reaching its end will do. */
export function isRead(stretch: Stretch, view: Stretch): boolean {
  const share = shareInView(stretch, view);
  return share >= IS_READ_FROM || (share > 0 && endOf(stretch) <= endOf(view) + HAIR);
}
