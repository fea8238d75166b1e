import type { PageTreeCard, PageTreeSection } from "@quarvel/core/types";
import { tellUnknownCard } from "@quarvel/frame/pages/card-factory/factory";
import { cardRegistry } from "@quarvel/frame/pages/page-builder/registry";

/** Whether anybody draws the card: a page may list some that are newer than this app. */
export function isKnownCard({ name }: PageTreeCard): boolean {
  if (cardRegistry.get(name)) return true;
  tellUnknownCard(name);
  return false;
}

/** Without such a card a section would be an empty band. One that isn't written as agreed must not cost the page. */
export const hasKnownCards = ({ subSections = [] }: PageTreeSection): boolean =>
  [subSections].flat().some(({ cards = [] }) => [cards].flat().some(isKnownCard));
