import { logger } from "@quarvel/core/logger";
import type { PageTreeCard, PageTreeSection } from "@quarvel/core/types";

type Id = string | number;

/** Says where a card stands. */
interface CardMatch {
  cardId: string;
  sectionId: Id;
  subSectionId: Id;
}

/** Names a card on its page: section, sub-section, the card's name and its id there. */
export const cardIdOf = (sectionId: Id, subSectionId: Id, { name, id }: Pick<PageTreeCard, "name" | "id">) =>
  [sectionId, subSectionId, name, id].join(":");

const hasId =
  (id: Id) =>
  (item: { id: Id }): boolean =>
    String(item.id) === String(id);

/** Gives a card of the page new data, in place; tells whether the card was there. */
export function replaceCardInSections(
  sections: PageTreeSection[] | undefined,
  match: CardMatch,
  newCard: PageTreeCard,
): boolean {
  const refuse = (reason: string) => {
    logger.warn(`[replaceCardInSections] ${reason}`, { match, newCard });
    return false;
  };
  if (!sections) return refuse("No sections provided to replace card");
  if (!newCard?.name) return refuse("New card is missing name to replace card");

  const [, , name, id] = String(match.cardId).split(":");
  if (!name || !id) return refuse("Malformed cardId to replace card");

  const subSections = sections.find(hasId(match.sectionId))?.subSections;
  if (!subSections) return refuse("No matching section found to replace card");
  const cards = subSections.find(hasId(match.subSectionId))?.cards;
  if (!cards) return refuse("No matching subSection found to replace card");
  const card = newCard.name === name && cards.find((old) => hasId(id)(old) && old.name === name);
  if (!card) return refuse("No matching card found to replace");

  logger.debug("[replaceCardInSections] Replacing card data", { match, newCard });
  card.data = newCard.data;
  return true;
}

/** A fresh card keeps what the old one knew of requests, events and actions unless it brings its own. */
export function preserveCardMetadata(oldCard: PageTreeCard, newCard: PageTreeCard): PageTreeCard {
  return {
    ...oldCard,
    ...newCard,
    apiParams: newCard.apiParams ?? oldCard.apiParams,
    events: newCard.events ?? oldCard.events,
    actions: newCard.actions ?? oldCard.actions,
  };
}
