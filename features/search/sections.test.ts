/*
 * Checks, without rendering, which sections the flyout gets from an answer and a history, and how
 * the stored history is built and read back.
 */
import { expect, it } from "vitest";
import { parseHistory, withItem } from "./history";
import type { SearchAnswer } from "./searchService";
import { flyoutSections } from "./sections";

const siteUrl = "https://www.quarvel.example";
const item = (label: string) => ({ label, destinationUrl: `${siteUrl}/${label}`, category: "" });
const links = [{ label: "deals", url: "/deals" }];
const heading = { directLinks: "Go to", categorySuggestions: "Suggestions" };
/**
 * Has no originalKeyword, so it stands for the answer to an empty query; the next constant adds
 * one.
 */
const whole = { heading, directLinks: links, categorySuggestions: links, quickLinks: links };
const keyword = { ...whole, originalKeyword: "de" };
/**
 * One more than the flyout shows, so the expected "a b c" also proves the cut.
 */
const history = ["a", "b", "c", "d"].map(item);

// A section needs both a title and an item. Without headings nothing is left for a keyword, and a
// javascript: link takes its whole section away.
it.each<{ when: string; answer?: SearchAnswer; shows: string[] }>([
  { when: "no answer", shows: ["Recent: a b c"] },
  { when: "an empty query", answer: whole, shows: ["Recent: a b c", "Go to: deals"] },
  { when: "a keyword", answer: keyword, shows: ["Go to: deals", "Suggestions: deals"] },
  { when: "no suggestions", answer: { ...keyword, categorySuggestions: [] }, shows: ["Go to: deals"] },
  { when: "no headings", answer: { ...keyword, heading: undefined }, shows: [] },
  {
    when: "a link that is no web page",
    answer: { ...keyword, directLinks: [{ label: "win", url: "javascript:alert(1)" }] },
    shows: ["Suggestions: deals"],
  },
])("with $when the flyout shows $shows", ({ answer, shows }) => {
  const sections = flyoutSections({ answer, history, historyTitle: "Recent", siteUrl });
  expect(sections.map(({ title, data }) => `${title}: ${data.map(({ label }) => label).join(" ")}`)).toEqual(
    shows,
  );
});

it("the history keeps the five newest pages, each once", () => {
  // After "f" the list is f e d c b, "a" having dropped out. The second "d" moves to the front and
  // is not added twice, giving d f e c b.
  const opened = [..."abcdefd"].map(item).reduce(withItem, []);
  expect(opened.map(({ label }) => label).join("")).toBe("dfecb");
});

// In turn: broken JSON, JSON that is no list, and a list whose entries are null or lack fields.
it.each(["{", "7", '[null, {"label": "a"}]'])("a stored history of %s counts as none", (stored) => {
  expect(parseHistory(stored)).toEqual([]);
});
