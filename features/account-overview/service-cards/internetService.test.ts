/*
 * Checks by tables which internet services can be opened, which notice they carry, and how the
 * dates are put into a notice's text.
 */
import type { InternetService, ServiceStatusDetails } from "@quarvel/features/internet/details";
import { noticeOf, replaceDates } from "@quarvel/features/internet/details";
import { expect, it } from "vitest";
import { canBeOpened } from "./internetService";

// Being suspended outranks a scheduled suspension in the notice. BB and DSL open whatever their
// status, and a cancelled BB service has no notice, unlike a cancelled WBB one.
it.each<[InternetService["internetType"], ServiceStatusDetails | undefined, boolean, string | undefined]>([
  ["WBB", { status: "ACTIVE" }, true, undefined],
  ["WBB", { status: "ACTIVE", isSuspensionScheduled: true }, true, "scheduled"],
  ["WBB", { status: "SUSPENDED", isSuspensionScheduled: true }, true, "suspended"],
  ["WBB", { status: "CANCELLED" }, false, "canceled"],
  ["WBB", undefined, false, undefined],
  ["BB", { status: "CANCELLED" }, true, undefined],
  ["DSL", undefined, true, undefined],
  ["WIRELESS_BROADBAND", { status: "SUSPENDED" }, false, undefined],
])("%s with %j opens: %s, and its notice is %s", (internetType, statusDetails, opens, notice) => {
  const service = { internetType, statusDetails };
  expect([canBeOpened(service), noticeOf(service)]).toEqual([opens, notice]);
});

/**
 * Holds all the placeholders at once, so that each row shows which ones are filled and that the
 * others stay as they are.
 */
const description = "[[date]] [[startDate]] [[endDate]] [[start_date]] [[end_date]]";
const scheduled = {
  description,
  status: "ACTIVE",
  isSuspensionScheduled: true,
  startDate: "A",
  endDate: "Z",
} as const;

it.each<[ServiceStatusDetails, string]>([
  [{ status: "SUSPENDED" }, "Z [[startDate]] [[endDate]] [[start_date]] [[end_date]]"],
  [{ isVoluntary: true }, "[[date]] A Z [[start_date]] [[end_date]]"],
  [{}, "[[date]] [[startDate]] [[endDate]] A Z"],
  [{ status: "SUSPENDED", endDate: undefined }, description],
])("with %j the notice reads %s", (change, words) => {
  // The change is spread last, so the row with `endDate: undefined` really removes "Z", and the
  // text then comes back unaltered.
  expect(replaceDates({ ...scheduled, ...change })).toBe(words);
});
