/*
 * Checks the two text helpers for server content: cutting out a raised piece and filling
 * placeholders.
 */
import { expect, it } from "vitest";
import { replaceParametersWithText, splitAtSuperscript } from "./templateCard";

// The third row leaves the tag open, so the rest of the text is raised. The fourth loses
// everything from its second tag on.
it.each([
  ["Quarvel", undefined],
  ["Quarvel[sup]®[/sup] Fiber", { before: "Quarvel", tagged: "®", after: " Fiber" }],
  ["Quarvel[sup]® Fiber", { before: "Quarvel", tagged: "® Fiber", after: "" }],
  ["A[sup]1[/sup] B[sup]2[/sup] C", { before: "A", tagged: "1", after: " B" }],
])("%s is drawn as %j", (text, pieces) => {
  expect(splitAtSuperscript(text)).toEqual(pieces);
});

it("placeholders are filled as they are given, and a customer never reads one", () => {
  // "$&5" would insert the match itself if the replacement were a string, 0 must not count as
  // missing, and "constructor" exists on every object without being a substitution.
  const text = "[[price]] for [[count]][[constructor]][[missing]]";
  expect(replaceParametersWithText(text, { price: "$&5", count: 0 })).toBe("$&5 for 0");
});
