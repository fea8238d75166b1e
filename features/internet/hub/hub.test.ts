/*
 * Checks the pure helpers of the hub: page keys, plan highlights and the cost total.
 */
import { expect, it } from "vitest";
import { getPageFromAEM } from "./feed";
import { highlightsOf, totalOf } from "./plan";

// "constructor" guards against a lookup in a plain object, which would find an inherited member.
it.each([
  ["SuspendService", "SuspensionFlowStack"],
  ["support", "UNDEFINED"],
  ["constructor", "UNDEFINED"],
])("the page key %s leads to %s", (key, page) => expect(getPageFromAEM(key)).toBe(page));

it("takes the highlights from between the tags, without the blanks", () => {
  expect(highlightsOf("<ul>\n <li>Fast &amp; steady</li> <li class='x'>No contract</li></ul>")).toEqual([
    "Fast & steady",
    "No contract",
  ]);
});

// In cents: 10 + 20 + 0 + 0 - 5 + 6500 = 6525, hence 65.25.
it("adds up in cents, and passes over lines without a price", () => {
  const prices = [0.1, 0.2, undefined, Number.NaN, -0.05, "65.00"];
  expect(totalOf(prices.map((linePrice) => ({ lineName: "", linePrice })))).toBe(65.25);
});
