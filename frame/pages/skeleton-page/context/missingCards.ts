import { selectSkeletonData } from "./hooks";
import type { PageState } from "./skeletonStoreContextUtils";

/**
 * Those of the named cards that the page lists and doesn't show, whether they load or have failed. One that came empty
 * isn't missing. Only a page that draws all its cards at once knows.
 */
export function missingCards(page: PageState, names: readonly string[]): string[] {
  const { shownCards }: { shownCards?: string[] } = page;
  if (!shownCards) return [];
  const listed = selectSkeletonData(page)?.sections.flatMap(({ cards = [] }) => cards) ?? [];
  return names.filter((name) => listed.some((card) => card.name === name) && !shownCards.includes(name));
}
