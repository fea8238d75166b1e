import type { PageSkeleton, PageTree } from "@quarvel/core/types";
import { cardsFor } from "./cards";
import { loadFolder } from "./folders";
import { guarded } from "./guards";
import type { Call, GuestCall } from "./routes";
import { narrowedSkeleton, narrowedTree } from "./singleCard";

/** A file of `data/pages`, named after the skeleton's id. Like a route, it is for customers unless `forGuests`. */
export type Page = (call: Call) => PageSkeleton;

/** A file of `data/cards`, named after the card: its fields, several cards in its place, or nothing. */
export type Card = (call: Call) => object | object[] | undefined;

/**
 * A file of `data/page-trees`, named after the page: all its sections. A card without data gets those of its file in
 * `data/cards`.
 */
export type TreePage = (call: Call) => Omit<PageTree, "nextPageIndex">;

const pages = await loadFolder<Page>("data/pages");
const trees = await loadFolder<TreePage>("data/page-trees");

export function pageFor(skeletonId: string, call: GuestCall): PageSkeleton | undefined {
  const page = pages.get(skeletonId);
  return narrowedSkeleton(page && guarded(page, call), call);
}

export function treeFor(pageName: string, call: GuestCall): ReturnType<TreePage> | undefined {
  const page = trees.get(pageName);
  // A copy, so that a page may list constants without one customer's data staying in them.
  const tree = narrowedTree(page && structuredClone(guarded(page, call)), call);
  for (const { subSections = [] } of tree?.sections ?? [])
    for (const { cards = [] } of subSections)
      for (const card of cards) card.data ??= { ...cardsFor([card.name], call)[0] };
  return tree;
}
