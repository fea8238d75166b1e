import type { SkeletonSection } from "@quarvel/core/types";

const PREFIX = "FILLER_CARD_";
const GROUP_SIZE = 20;

/** A long section of like cards: what a page does with many of them is measured here. */
export const fillerSection = (count: number): SkeletonSection => ({
  id: "fillers",
  title: "",
  cards: Array.from({ length: count }, (_, index) => ({
    name: `${PREFIX}${index + 1}`,
    groupName: `fillers ${Math.floor(index / GROUP_SIZE)}`,
  })),
});

export const fillerCards = (names: string[]) =>
  names
    .filter((name) => name.startsWith(PREFIX))
    .map((name) => ({
      name,
      title: `Offer ${name.slice(PREFIX.length)}`,
      subtitle: "Trade in your phone and get up to $800 off a new one",
      destLink: "/deals",
    }));
