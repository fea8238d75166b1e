/*
 * Cuts a page down to the one card whose name is kept in the call's state. Skeleton and tree are
 * narrowed separately but read the same name, and both come back as they are while none is set.
 */
import type { PageSkeleton, PageTree } from "@quarvel/core/types";
import type { GuestCall } from "./routes";

type Tree = Omit<PageTree, "nextPageIndex">;

/** The card that a test wants to see alone. A known page keeps what it says of it; any other name gets it bare. */
export const singleCardOf = ({ state }: GuestCall) =>
  state<{ name?: string }>("pages/singleCard", () => ({}));

export function narrowedSkeleton(page: PageSkeleton | undefined, call: GuestCall): PageSkeleton | undefined {
  const { name } = singleCardOf(call);
  if (!name) return page;
  const listed = page?.sections.flatMap(({ cards = [] }) => cards).filter((card) => card.name === name);
  // A known page without such a card ends up with an empty list, not with the bare name.
  return { ...page, sections: [{ id: "", title: "", cards: page ? (listed ?? []) : [{ name }] }] };
}

export function narrowedTree(tree: Tree | undefined, call: GuestCall): Tree | undefined {
  const { name } = singleCardOf(call);
  if (!name) return tree;
  if (!tree) return { sections: [{ id: 1, subSections: [{ id: 1, cards: [{ id: 1, name }] }] }] };

  // Cards and subsections are filtered in the given tree itself, so it must be the caller's own
  // copy. Parents left empty go too.
  for (const section of tree.sections) {
    for (const part of section.subSections ?? [])
      part.cards = part.cards?.filter((card) => card.name === name);
    section.subSections = section.subSections?.filter(({ cards }) => cards?.length);
  }
  return { ...tree, sections: tree.sections.filter(({ subSections }) => subSections?.length) };
}
