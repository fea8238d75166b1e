/*
 * Checks the two pure rules behind the feedback sheet: which buttons a category offers, and which
 * sentence confirms a choice. Both run on tables of cases, without rendering anything.
 */
import type {
  CallHistoryCardType,
  FeedbackReportModalButtonTypes,
} from "@quarvel/features/call-assistant/names";
import { expect, it } from "vitest";
import { buildActionButtons, getSuccessToastTitle } from "./feedbackRules";

const button = (type: FeedbackReportModalButtonTypes) => ({ type, title: type });
/**
 * Listed in another order than the results expected below, which shows that the order comes from
 * the rule's own table.
 */
const all = [
  button("CANCEL"),
  button("REMOVE_FROM_REJECTED"),
  button("BLOCKED"),
  button("UNCATEGORIZED"),
  button("IMPORTANT"),
];

// The slice keeps CANCEL, REMOVE_FROM_REJECTED and BLOCKED, so UNCATEGORIZED drops out of the
// IMPORTANT choices. "toString" exists on each plain object's prototype and must still count as an
// unknown category.
it.each([
  { cardType: "IMPORTANT", given: all, shown: ["UNCATEGORIZED", "BLOCKED", "CANCEL"] },
  { cardType: "IMPORTANT", given: all.slice(0, 3), shown: ["BLOCKED", "CANCEL"] },
  { cardType: "BLOCKED", given: all, shown: ["REMOVE_FROM_REJECTED", "CANCEL"] },
  { cardType: "UNCATEGORIZED", given: all, shown: ["IMPORTANT", "BLOCKED", "CANCEL"] },
  { cardType: "toString", given: all, shown: [] },
  { cardType: "BLOCKED", given: undefined, shown: ["REMOVE_FROM_REJECTED", "CANCEL"] },
])("a call filed as $cardType can go to $shown", ({ cardType, given, shown }) => {
  const buttons = buildActionButtons(cardType as CallHistoryCardType, given);
  expect(buttons.map(({ type }) => type)).toEqual(shown);
});

// "$&" would insert the matched text if it were used as a replacement string, so it must come
// through literally. Only the first placeholder is filled, and a missing name leaves two spaces.
it.each<{ choice: FeedbackReportModalButtonTypes; title: string }>([
  { choice: "BLOCKED", title: "Moved to $& [[label]]" },
  { choice: "REMOVE_FROM_REJECTED", title: "Moved to Important [[label]]" },
  { choice: "UNCATEGORIZED", title: "Moved to  [[label]]" },
  { choice: "CANCEL", title: "" },
])("the choice $choice is confirmed with “$title”", ({ choice, title }) => {
  const messages = {
    successReCategorizeTitle: "Moved to [[label]] [[label]]",
    important: "Important",
    blocked: "$&",
  };
  expect(getSuccessToastTitle(choice, messages)).toBe(title);
  expect(getSuccessToastTitle(choice, undefined)).toBe("");
});
