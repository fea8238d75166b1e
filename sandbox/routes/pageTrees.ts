/*
 * Serves page trees a few sections at a time, and single cards out of them. Both handlers start
 * from treeFor, so a card is found in whichever answer its section came.
 */
import { PAGE_TREES_PATH } from "@quarvel/core/config/routes";
import { treeFor } from "../frame/pages";
import { defineGuestRoutes, fail, type GuestCall } from "../frame/routes";

/** Longer pages come in several answers. */
const SECTIONS_PER_ANSWER = 4;

function page(call: GuestCall) {
  const { pageName = "", pageIndex } = call.query;
  const tree = treeFor(pageName, call);
  if (!tree) return fail(404, { message: `The sandbox has no page ${pageName}` });
  // Without a pageIndex the first sections are sent. Of ten sections, index 1 gives those from 4
  // to 7 and a nextPageIndex of 2; index 2 gives the last two and no next index, which ends the
  // paging.
  const index = Number(pageIndex ?? 0);
  const end = (index + 1) * SECTIONS_PER_ANSWER;
  return {
    ...tree,
    sections: tree.sections.slice(end - SECTIONS_PER_ANSWER, end),
    ...(end < tree.sections.length && { nextPageIndex: index + 1 }),
  };
}

function card(call: GuestCall) {
  const { pageName = "", cardId = "" } = call.query;
  // The ids in the tree are compared as text because these parts are text. A cardId with fewer
  // than four parts matches no card and ends in the 404.
  const [sectionId, subSectionId, name, id] = cardId.split(":");
  const section = treeFor(pageName, call)?.sections.find(({ id }) => String(id) === sectionId);
  const cards = section?.subSections?.find((subSection) => String(subSection.id) === subSectionId)?.cards;
  const found = cards?.find((card) => card.name === name && String(card.id) === id);
  return found ? { card: found } : fail(404);
}

export default defineGuestRoutes({
  [`GET ${PAGE_TREES_PATH}/page`]: page,
  [`GET ${PAGE_TREES_PATH}/card`]: card,
});
