/*
 * Checks that malformed card data becomes a tree that can be walked, that inputs are found in what
 * is drawn, and that patterns for inputs are applied leniently.
 */
import { expect, it } from "vitest";
import { hasInputs, nodesOf, readCard } from "./document";
import { matchesPattern } from "./matchesPattern";

const input = { type: "Input.Text" };

// In the last case, 7 becomes a node without a type, a list given as type becomes "", and `items:
// 3` becomes an empty list: two nodes, both with an empty type.
it.each([
  {
    when: "holes in a list",
    body: [null, { type: "Container", items: [undefined, input] }],
    types: ["Container", "Input.Text"],
  },
  { when: "a lone record for a body", body: input, types: ["Input.Text"] },
  { when: "a text for a body", body: "oops", types: [] },
  { when: "entries that are no elements", body: [7, { type: ["Input.Text"], items: 3 }], types: ["", ""] },
])("a card with $when can be walked", ({ body, types }) => {
  // The first node is the card itself, so it is dropped before comparing.
  const [, ...nodes] = nodesOf(readCard({ type: "AdaptiveCard", body }));
  expect(nodes.map(({ type }) => type)).toEqual(types);
});

// A text field keeps strings and turns numbers into strings; a record there becomes `undefined`.
it("lets no record through where a text is drawn", () => {
  const card = readCard({ body: [{ text: { bold: "x" }, title: 5 }] });
  expect(card?.body?.[0]).toMatchObject({ text: undefined, title: "5" });
});

// `nodesOf` does not descend into the card that an action shows, so an input there does not count
// yet.
it.each([
  { where: "deep in a column", body: [{ columns: [{ items: [input] }] }], found: true },
  {
    where: "in a card that is not shown yet",
    body: [{ actions: [{ card: { body: [input] } }] }],
    found: false,
  },
])("an input $where counts: $found", ({ body, found }) => {
  expect(hasInputs(readCard({ body }))).toBe(found);
});

// "([" does not compile and a missing pattern becomes an empty one; both let the word pass.
it.each([
  { pattern: "^\\d+$", passes: false },
  { pattern: "^[a-z]+$", passes: true },
  { pattern: "([", passes: true },
  { pattern: undefined, passes: true },
])("a word against $pattern passes: $passes", ({ pattern, passes }) => {
  expect(matchesPattern("word", pattern)).toBe(passes);
});
