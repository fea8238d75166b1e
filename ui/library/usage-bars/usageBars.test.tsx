/*
 * Checks the arithmetic behind the usage bars as plain functions, then measures a drawn bar in a
 * real browser while its share changes.
 */
import { View } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { SingleDeviceProgressBar } from "./SingleDeviceProgressBar";
import { calculateDataUsedByAllDevices, calculateIndividualUsageBarWidth } from "./usageWidths";

// A share is not rounded: 1 of 3 gives 33.33333333333333%. With a total of 0 the answer is "0%"
// before any division, as 5 / 0 would give "Infinity%". The third value is looked at before the
// total, so "unlimited" fills the bar even at 0. The number 7 is neither text nor object and {} is
// empty, so both leave 5 of 10 at 50%.
it.each([
  { used: 1, total: 3, third: undefined, width: "33.33333333333333%" },
  { used: 5, total: 0, third: undefined, width: "0%" },
  { used: 5, total: 0, third: "unlimited", width: "100%" },
  { used: 5, total: 10, third: 7, width: "50%" },
  { used: 5, total: 10, third: {}, width: "50%" },
])("$used of $total with $third fills $width", ({ used, total, third, width }) => {
  expect(calculateIndividualUsageBarWidth(used, total, third)).toBe(width);
});

it("adds up what the devices used", () => {
  expect(calculateDataUsedByAllDevices()).toBe(0);
  expect(calculateDataUsedByAllDevices([1.5, 2])).toBe(3.5);
});

// The parent is 100 wide, so a percent of the share is a pixel of the bar and the limits below
// read as percentages.
it("grows from where it is", async () => {
  const bar = (usage: string) => (
    <View style={{ width: 100, height: 8 }}>
      <SingleDeviceProgressBar usage={usage} />
    </View>
  );
  const screen = await render(bar("20.9%"));
  const width = () => screen.getByTestId("SingleDeviceProgressBar_TestId").element().clientWidth;
  await expect.poll(width).toBeGreaterThan(16);
  await screen.rerender(bar("60%"));
  // Measured at once, without polling: a bar that started again from zero after the new share
  // would fail here. The limit lies below the 16 that the first poll has waited for.
  expect(width()).toBeGreaterThan(14);
  await expect.poll(width).toBeGreaterThan(55);
});
