/*
 * Checks how a text is cut around its search words. Matches are written in angle brackets, so that
 * one string shows the pieces, their order and which of them are highlighted.
 */
import { expect, it } from "vitest";
import { findTextToHighlight, getBoldWord, getCleanText } from "./findTextToHighlight";

const marked = (text: string, searchWords?: string, matchWordsSeparately?: boolean) =>
  findTextToHighlight(text, searchWords, matchWordsSeparately)
    .map((piece) => (piece.highlight ? `<${piece.text}>` : piece.text))
    .join("");

// In "pay|payment|" the empty part after the last bar is dropped, and "pay" wins over "payment"
// because a pattern tries its alternatives from the left.
it.each([
  { searchWords: " ", text: "Pay my bill", shown: "Pay my bill" },
  { searchWords: "pay ", text: "Pay my bill, payment", shown: "<Pay> my bill, <pay>ment" },
  { searchWords: "my bill", text: "my old bill", shown: "my old bill" },
  { searchWords: "my bill", separately: true, text: "my old bill", shown: "<my> old <bill>" },
  { searchWords: "pay|payment|", text: "payment", shown: "<pay>ment" },
  { searchWords: "(+1.*", text: "Call (+1.* or +1", shown: "Call <(+1.*> or +1" },
  { searchWords: "$5 [new]", text: "now $5 [new]", shown: "now <$5 [new]>" },
])("'$searchWords' in '$text' gives '$shown'", ({ searchWords, separately, text, shown }) => {
  expect(marked(text, searchWords, separately)).toBe(shown);
});

// The search words come out as "50%|today".
it("makes bold what the content marks", () => {
  const text = "Save {{50%}} only {{today}}";
  expect(marked(getCleanText(text), getBoldWord(text))).toBe("Save <50%> only <today>");
});
