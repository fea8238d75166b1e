/*
 * Checks that replaceCardInSections changes the data of exactly one card or nothing at all, with a
 * reason in the log, and that preserveCardMetadata fills gaps from the old card.
 */
import { logger } from "@quarvel/core/logger";
import type { PageTreeSection } from "@quarvel/core/types";
import { expect, it, vi } from "vitest";
import { preserveCardMetadata, replaceCardInSections } from ".";

/**
 * A function because cards are changed in place: each case gets its own tree, and a second call
 * gives the untouched one to compare with.
 */
const page = (): PageTreeSection[] => [
  { id: "1", subSections: [] },
  {
    id: "3",
    subSections: [
      { id: 7, cards: [{ id: 1, name: "PLAN_CARD", data: { title: "Old" }, apiParams: { tier: 1 } }] },
    ],
  },
];
/**
 * Numbers and text are swapped against the page on purpose: ids are compared as text.
 */
const match = { cardId: "3:7:PLAN_CARD:1", sectionId: 3, subSectionId: "7" };
const newCard = { id: 1, name: "PLAN_CARD", data: { title: "New" }, apiParams: { tier: 2 } };

// Only data is taken over, so apiParams keeps tier 1 although the new card brings 2.
it("gives only the card that is meant new data, however its ids are written", () => {
  const sections = page();
  expect(replaceCardInSections(sections, match, newCard)).toBe(true);
  expect(sections[1]?.subSections?.[0]?.cards).toEqual([
    { id: 1, name: "PLAN_CARD", data: { title: "New" }, apiParams: { tier: 1 } },
  ]);
});

// "7:PLAN_CARD:1" has three parts, so "1" is read as the name and the id is missing. Section 1
// exists but has no sub-sections, so it fails one step later than section 4.
it.each([
  { change: { cardId: "7:PLAN_CARD:1" }, reason: "Malformed cardId to replace card" },
  { change: { cardId: "3:7:PLAN_CARD:" }, reason: "Malformed cardId to replace card" },
  { change: { sectionId: 4 }, reason: "No matching section found to replace card" },
  { change: { sectionId: 1 }, reason: "No matching subSection found to replace card" },
  { change: { cardId: "3:7:PLAN_CARD:2" }, reason: "No matching card found to replace" },
  { change: { cardId: "3:7:OTHER_CARD:1" }, reason: "No matching card found to replace" },
])("leaves the page alone with $change", ({ change, reason }) => {
  const warn = vi.spyOn(logger, "warn").mockReturnValue();
  const sections = page();
  expect(replaceCardInSections(sections, { ...match, ...change }, newCard)).toBe(false);
  expect(sections).toEqual(page());
  expect(warn.mock.lastCall?.[0]).toBe(`[replaceCardInSections] ${reason}`);
});

it("keeps what a fresh card does not say", () => {
  const events = { consumedEvents: [] };
  expect(preserveCardMetadata({ id: 1, name: "PLAN_CARD", events, data: { a: 1 } }, newCard)).toEqual({
    ...newCard,
    events,
  });
});
