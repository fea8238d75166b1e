/*
 * Checks the dashboard's plain helpers for add-ons, device state and warranty, without rendering
 * anything. Most cases are tables whose last columns hold the expected result.
 */
import { expect, it } from "vitest";
import { getAddonIconName, getAddonPricing } from "./addons/addon";
import { getDeviceState, mapEquipmentCategoryToMyQuarvelIconName } from "./device/device";
import { getWarrantyBadgeText, getWarrantyCardData } from "./device/warranty";

it.each([
  [12.5, "Month", "$12.50/mo."],
  [12.5, "year", "$12.50"],
  [12.5, undefined, "$12.50"],
  [0, "month", "Included"],
  [-3, "month", "Included"],
])("an add-on at %s a %s reads %s", (price, unit, text) => {
  expect(getAddonPricing(price, { priceSuffix: "/mo.", includedText: "Included" }, unit)).toBe(text);
});

it("has an icon for words that the server may add", () => {
  // "constructor" is a key that every plain object inherits, so it proves that the lookup takes
  // own keys only.
  expect(["LUGGAGE", "constructor", undefined].map(getAddonIconName)).toEqual(["Luggage", "Apps", "Apps"]);
  expect(["Wearable", "laptop"].map(mapEquipmentCategoryToMyQuarvelIconName)).toEqual([
    "Smartwatch",
    "Smartphone",
  ]);
});

// Suspension wins over a pause, and the status is matched by exact case: "paused" counts as
// ACTIVE.
it.each([
  [true, "Paused", "SUSPEND"],
  [false, "Paused", "PAUSE"],
  [false, "paused", "ACTIVE"],
  [false, "ScheduledPause", "DOWNTIME"],
])("a device with suspension %s and status %s is %s", (isSuspended, status, state) => {
  expect(getDeviceState(isSuspended, status)).toBe(state);
});

const labels = {
  warrantyStatusActive: "Active",
  warrantyStatusExpired: "Expired",
  warrantyStatusInactive: "Inactive",
  warrantyStatusIneligible: "Ineligible",
  warrantyInactiveLabel: "Not covered",
  warrantyIneligibleLabel: "Bought elsewhere",
};

// "True" stays active although its date has passed, while "true" goes by the date. "False" is
// inactive even with a date that can't be parsed.
it.each([
  ["True", "2020-01-01", "Active"],
  ["true", "2020-01-01", "Expired"],
  ["False", "2030-01-01", "Inactive"],
  ["False", "soon", "Inactive"],
])("a warranty flagged %s that ends %s is %s", (warrantyActive, warrantyEndDate, text) => {
  // Today is passed in as a fixed day, so the results don't change with the clock.
  expect(getWarrantyBadgeText({ ...labels, warrantyActive, warrantyEndDate }, Date.parse("2027-03-10"))).toBe(
    text,
  );
});

// A word such as "pending" gets the ineligible badge but no description, although `labels` has a
// text for it.
it.each([
  ["active", "badgeSecondarySuccess", "Active", undefined],
  ["notCovered", "badgeSecondaryUrgent", "Inactive", "Not covered"],
  ["pending", "badgeSecondaryUrgent", "Ineligible", undefined],
])("the warranty card of status %s", (word, status, badgeText, description) => {
  expect(getWarrantyCardData(word, labels)).toEqual({ status, badgeText, description });
});
