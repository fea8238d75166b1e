type DotOptions = { maxDots: number; dotCount: number; selectedPage: number; prevSelectedPage: number };

/** The pages that have a dot: as many as may be, with the selected one and, if there is room, the one before it. */
export function dotWindow({ maxDots, dotCount, selectedPage, prevSelectedPage }: DotOptions): number[] {
  const length = Math.max(0, Math.min(maxDots, dotCount));
  const isForward = prevSelectedPage <= selectedPage;
  const wanted = isForward ? selectedPage - length + 2 : selectedPage - 1;
  const first = Math.max(0, Math.min(wanted, dotCount - length));
  return Array.from({ length }, (_, at) => first + at);
}
