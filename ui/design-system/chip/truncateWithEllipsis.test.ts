/*
 * Pins down how a text is cut to a number of characters, the ellipsis included.
 */
import { expect, it } from "vitest";
import { truncateWithEllipsis } from "./truncateWithEllipsis";

// A limit of 6 keeps five characters and the ellipsis. A guitar counts as one, though it takes two
// UTF-16 units.
it.each([
  { text: "0123456789", max: 10, shown: "0123456789" },
  { text: "0123456789", max: 6, shown: "01234…" },
  { text: "0123456789", max: 0, shown: "…" },
  { text: "Leo 🎸🎸🎸", max: 6, shown: "Leo 🎸…" },
])("$text in $max characters is $shown", ({ text, max, shown }) => {
  expect(truncateWithEllipsis(text, max)).toBe(shown);
});
