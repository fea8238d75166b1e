import type { PageSkeleton } from "@quarvel/core/types";
import { CardPref } from "@quarvel/frame/pages/card-factory/names";
import type { ListItem } from "@quarvel/frame/pages/skeleton-page/list";

const MANDATORY_GROUP = "mandatoryCards";

/** The page's cards in order, each knowing its section and the cards that it shares a request with. */
export function toListItems({ sections = [] }: Partial<PageSkeleton>): ListItem[] {
  const items = sections.flatMap(({ id: sectionId, title: sectionTitle, cards = [] }) =>
    cards.map((card): ListItem => {
      // The page waits for these together.
      const groupName = card.preference === CardPref.MANDATORY ? MANDATORY_GROUP : card.groupName;
      return { ...card, groupName, sectionId, sectionTitle };
    }),
  );
  const namesIn = (group: string) =>
    items.filter(({ groupName }) => groupName === group).map(({ name }) => name);
  const groups = new Map<string, string[]>();
  return items.map((item) => {
    const { groupName } = item;
    if (!groupName) return item;
    const groupCardNames = groups.get(groupName) ?? namesIn(groupName);
    groups.set(groupName, groupCardNames);
    return { ...item, groupCardNames };
  });
}
