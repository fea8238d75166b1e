/*
 * Covers the grouping of equipment by icon, the check of page loads and the report of a
 * submission. All three are pure functions, so plain objects are enough and no server or screen is
 * needed.
 */
import { expect, it } from "vitest";
import { extractPageLoad, formResponseOf } from "./reports";
import { groupEquipmentsByIcon } from "./returnEquipment";

it("shows the items of one icon as the first of them, with all their serial numbers", () => {
  const items = [
    { icon: "4991", serial: ["A", "B"], name: "Upstairs" },
    { icon: "4971", serial: "C" },
    { icon: "4991", serial: "D", name: "Garage" },
  ];
  // D joins A and B under "Upstairs", and the name "Garage" is lost. The single "C" becomes a
  // list, too.
  expect(groupEquipmentsByIcon(items)).toEqual([
    { icon: "4991", serial: ["A", "B", "D"], name: "Upstairs" },
    { icon: "4971", serial: ["C"] },
  ]);
});

const page = {
  friendlyPageName: "Return",
  locationUrl: "/r",
  pageFunction: "Care",
  lineOfBusiness: "BB",
  flowCode: "NA",
};

// In the second case `data` is a text, so the outer object is read as the page and its textual
// optionalData is left out. The third fails on one empty field.
it.each([
  {
    input: { data: { ...page, optionalData: { a: 1 }, other: 1 } },
    found: { ...page, optionalData: { a: 1 } },
  },
  { input: { ...page, data: "text", optionalData: "text" }, found: page },
  { input: { ...page, flowCode: "" }, found: null },
  { input: undefined, found: null },
])("takes only a whole page load, case %#", ({ input, found }) => {
  expect(extractPageLoad(input)).toEqual(found);
});

it("reports a failed cancellation with its own template and code, and nothing without a template", () => {
  const info = { analytics: { swipeEWCSCancel: { data: { linkName: "Cancel" } } } };
  expect(formResponseOf(info, true, false)).toEqual({
    linkName: "Cancel",
    statusCode: "1",
    successFlag: 0,
    eventCode: "myQuarvel_Native_Support_Internet_Cancel_EWCS_Submit",
    linkDestinationUrl: "",
  });
  // Only the cancellation has a template here, so a return has nothing to send.
  expect(formResponseOf(info, false, true)).toBeUndefined();
});
