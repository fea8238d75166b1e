/*
 * Checks the pure helpers of a trade-in: matching capacities, cleaning up tips and refusing a card
 * that lacks texts.
 */
import { expect, it } from "vitest";
import { getHylaDeviceDataByModel } from "./catalogue";
import { validateTradeInLabels } from "./labels";
import { formatTipText, getAccessibilityLabel } from "./tips";

it.each([
  { capacity: "1", variant: "1TB" },
  { capacity: 2, variant: "2GB" },
  { capacity: 512, variant: "512GB" },
  { capacity: "64GB", variant: "64GB" },
  { capacity: "N/A", variant: "N/A" },
])("a model's capacity of $capacity is found as $variant", ({ capacity, variant }) => {
  // Both units of 1 and 2 are in the family, so a wrong guess of the unit would find the other
  // variant and fail.
  const productFamily = ["1GB", "1TB", "2GB", "2TB", "64GB", "512GB", "N/A"].map((each) => ({
    capacity: each,
  }));
  expect(getHylaDeviceDataByModel(capacity, { name: "Lumo", productFamily })?.capacity).toBe(variant);
});

it("reads tips as the server escapes them", () => {
  // In this source `\\n` is a backslash and an "n", not a line break; the lone backslash before
  // "it" is dropped.
  expect(formatTipText("Charge it.\\n\\nUnplug \\it.")).toBe("Charge it.\nUnplug it.");
  expect(getAccessibilityLabel("Tip [[index]]", 2)).toBe("Tip 2");
  expect(getAccessibilityLabel(undefined, 2)).toBe("2");
});

it("offers no trade-in without the words for it", () => {
  expect(() => validateTradeInLabels({ currency: "$" })).toThrow(/tradeInADevice/);
});
