/*
 * Checks which pages get a dot when at most five fit.
 */
import { expect, it } from "vitest";
import { dotWindow } from "./dotWindow";

// Page 5 reached from 4 wants to start at 5 − 5 + 2 = 2; reached from 6 it starts at 5 − 1 = 4,
// also the last start possible, 9 − 5.
it.each([
  { dotCount: 3, selectedPage: 1, prevSelectedPage: -1, pages: [0, 1, 2] },
  { dotCount: 9, selectedPage: 0, prevSelectedPage: -1, pages: [0, 1, 2, 3, 4] },
  { dotCount: 9, selectedPage: 5, prevSelectedPage: 4, pages: [2, 3, 4, 5, 6] },
  { dotCount: 9, selectedPage: 5, prevSelectedPage: 6, pages: [4, 5, 6, 7, 8] },
  { dotCount: 9, selectedPage: 8, prevSelectedPage: 7, pages: [4, 5, 6, 7, 8] },
  { dotCount: 0, selectedPage: 0, prevSelectedPage: -1, pages: [] },
])("page $selectedPage of $dotCount has the dots $pages around it", ({ pages, ...options }) => {
  expect(dotWindow({ maxDots: 5, ...options })).toEqual(pages);
});
