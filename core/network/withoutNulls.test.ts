/*
 * Feeds withoutNulls one answer per row as the back end may send it, and compares the outcome with
 * what the app reads. In the rows whose name begins with "no", a null has to stay where it is.
 */
import { expect, it } from "vitest";
import { withoutNulls } from "./withoutNulls";

it.each([
  {
    what: "fields at any depth",
    sent: { cards: [{ data: { title: null, amount: 0, isLate: false }, apiParams: null }] },
    read: { cards: [{ data: { amount: 0, isLate: false } }] },
  },
  { what: "a missing card", sent: { cards: [null, { name: "BILL" }] }, read: { cards: [{ name: "BILL" }] } },
  { what: "the only case of a list", sent: { caseList: [null] }, read: { caseList: [] } },
  { what: "a missing text", sent: { names: ["Ann", null] }, read: { names: ["Ann"] } },
  {
    what: "no word of the native router that an address stays on the web",
    sent: { "/sale": { exactMatch: null, prefixMatch: null } },
    read: { "/sale": { exactMatch: null, prefixMatch: null } },
  },
  { what: "no day of a chart", sent: { usedGb: [1, null, 3] }, read: { usedGb: [1, null, 3] } },
  {
    what: "no value that a layout writes",
    sent: { action: "setLayoutData", args: { problem: null }, condition: null },
    read: { action: "setLayoutData", args: { problem: null } },
  },
])("drops $what", ({ sent, read }) => {
  // toEqual would take a key that holds undefined for a missing one. The strict form proves that
  // the key itself is gone.
  expect(withoutNulls(sent)).toStrictEqual(read);
});
