/*
 * Checks that the first account with a known programme decides the membership.
 */
import { expect, it } from "vitest";
import { getSubscriptionType } from "./membership";

// An undefined account is put before each list, so every case also proves that gaps are passed
// over.
it.each([
  { types: [undefined, "appreciation", "kindrel"], found: "appreciation" },
  { types: ["kindrel", "appreciation"], found: "kindrel" },
  { types: ["gold"], found: undefined },
])("accounts of $types make a member of $found", ({ types, found }) => {
  expect(getSubscriptionType([undefined, ...types.map((kindrelType) => ({ kindrelType }))])).toBe(found);
});
