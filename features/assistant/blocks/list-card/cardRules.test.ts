/*
 * Pins down two choices a card makes from plain data: what a footer link turns into, and which
 * words stand under a row. The order of the rules is what counts, since one link can meet several
 * of them.
 */
import { expect, it } from "vitest";
import type { FooterLink } from "../records";
import { footerLinkKind, subDescriptionOf } from "./cardRules";

// The same bill link is a download with its PDF and a hyperlink without it. In the fourth row the
// selection wins over the type "modal".
it.each<[FooterLink, boolean, string | undefined]>([
  [{ type: "downloadBill", displayName: "Bill", linkUrl: "/bill" }, true, "download"],
  [{ type: "downloadBill", displayName: "Bill", linkUrl: "/bill" }, false, "hyperlink"],
  [{ type: "downloadBill", displayName: "Bill", apiUrl: "bill" }, false, undefined],
  [{ type: "modal", displayName: "More", selectionValue: "more" }, false, "selection"],
  [{ apiUrl: "charges" }, false, "modal"],
])("a footer link %j, PDF loaded %s, is a %s", (link, hasPdf, kind) => {
  expect(footerLinkKind(link, hasPdf)).toBe(kind);
});

// The mapping reads `description` from `note`, which supplies "Main" in the first row. In the
// third the row's own description is empty and still wins, so nothing is shown.
it.each([
  [{ serviceType: "Wireless", tn: "555", note: "Main" }, undefined, "Wireless 555 Main"],
  [{ serviceType: "Wireless", tn: "555" }, "billView", "555"],
  [{ description: "", note: "Main" }, undefined, ""],
])("under the row %j of a %s stands %j", (row, elementCase, words) => {
  expect(subDescriptionOf(row, elementCase, { description: "note" })).toBe(words);
});
