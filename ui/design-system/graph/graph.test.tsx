/*
 * Checks graphs as a user meets them in a browser: pressing columns, names for assistive
 * technology, scrolling, and a height that does not change. Two pure helpers, `bubbleLeft` and
 * `topValue`, are tested on plain numbers. Where a result depends on layout or scrolling, the
 * tests poll, because measuring happens after the first render.
 */
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { bubbleLeft } from "./dataPointInfo";
import { Graph } from "./Graph";
import { topValue } from "./graphScale";
import { InfoViewTestIds, linePointerTestIds, referenceLabelTestIds } from "./graphTestIds";

const days = [
  { value: 4.2, label: "Mon\n8", infoText: "4.2 GB down" },
  { value: 3.6, label: "Tue\n9", infoText: "3.6 GB down" },
];
/**
 * The second upload has no `infoText`, so Tuesday's bubble has only the download to tell.
 */
const uploads = [{ value: 0.5, infoText: "0.5 GB up" }, { value: 0.4 }];

it.each(["bar", "line"] as const)("a pressed day of a %s graph tells its figures", async (variation) => {
  const graph = { variation, datasets: [{ data: days }, { data: uploads }] };
  const screen = await render(<Graph {...graph} />);
  const bubble = screen.getByTestId(InfoViewTestIds.text);
  await expect.element(bubble).not.toBeInTheDocument();

  // A column's accessible name joins its label, with the line break read as a space, and the info
  // texts of both datasets.
  await screen.getByRole("button", { name: "Mon 8, 4.2 GB down, 0.5 GB up" }).click();
  await expect.element(bubble).toHaveTextContent("4.2 GB down 0.5 GB up");
  // A line graph marks the pressed day with one pointer for each dataset, hence two; a bar graph
  // shows none.
  expect(screen.getByTestId(linePointerTestIds.pointer).elements()).toHaveLength(
    variation === "line" ? 2 : 0,
  );

  // The first press moves the bubble from Monday to Tuesday, and the second on the same day closes
  // it.
  await screen.getByRole("button", { name: /^Tue 9/ }).click();
  await expect.element(bubble).toHaveTextContent("3.6 GB down");
  await screen.getByRole("button", { name: /^Tue 9/ }).click();
  await expect.element(bubble).not.toBeInTheDocument();

  // With `disableTap` the columns keep their names but turn from buttons into images.
  await screen.rerender(<Graph {...graph} disableTap />);
  await expect.element(screen.getByRole("button")).not.toBeInTheDocument();
  await expect.element(screen.getByRole("img", { name: /^Mon 8/ })).toBeInTheDocument();
});

it("bars with nothing to tell are no buttons, and the name of a reference hides none of them", async () => {
  const data = [2, 9].map((value) => ({ value, label: `Line ${value}` }));
  const screen = await render(<Graph datasets={[{ data }]} reference={{ value: 3, label: "Your plan" }} />);
  const overage = screen.getByRole("img", { name: "Line 9, 9" });
  await expect.element(overage).toBeVisible();
  expect(screen.getByRole("button").query()).toBeNull();
  // The bar of 9 rises past the reference at 3, so a label on that line would cover it. The label
  // has to end above the top of the tallest bar and still lie inside the graph's own box.
  const label = screen.getByTestId(referenceLabelTestIds.container).element().getBoundingClientRect();
  expect(label.bottom).toBeLessThanOrEqual(overage.element().getBoundingClientRect().top);
  expect(label.top).toBeGreaterThanOrEqual(screen.container.getBoundingClientRect().top);
});

it("bars to choose from tell which one was pressed, and scroll when there are many", async () => {
  const onColumnPress = vi.fn();
  // Values start at 90, so the column with index 28 is named "Bill 28, 118". It stands next to the
  // marked last one, in a list far too long for a width of 200.
  const bills = Array.from({ length: 30 }, (_, index) => ({ value: 90 + index, label: `Bill ${index}` }));
  const screen = await render(
    <View style={{ width: 200 }}>
      <Graph datasets={[{ data: bills }]} selectedIndex={29} onColumnPress={onColumnPress} />
    </View>,
  );
  await screen.getByRole("button", { name: "Bill 28, 118" }).click();
  expect(onColumnPress).toHaveBeenCalledExactlyOnceWith(28);
});

// Columns of 30 with a spacing of 10 repeat every 40, so a width of 215 holds five whole ones.
// From the end these are 25 to 29; around column 12 they are 10 to 14.
it.each([
  { begins: "at its end", start: { startsAtEnd: true }, first: 25 },
  { begins: "around its marked column", start: { selectedIndex: 12 }, first: 10 },
])("a graph that scrolls begins $begins with whole columns", async ({ start, first }) => {
  const data = Array.from({ length: 30 }, (_, index) => ({ value: 90, label: `${index}` }));
  const screen = await render(
    <View style={{ width: 215 }}>
      <Graph datasets={[{ data, barWidth: 30 }]} spacing={10} {...start} />
    </View>,
  );
  const { left } = screen.container.getBoundingClientRect();
  const column = screen.getByRole("img", { name: `${first}, 90` });
  // The first expected column has to line up with the graph's left edge, give or take rounding, so
  // no column is cut there.
  await expect.poll(() => Math.round(column.element().getBoundingClientRect().left - left)).toBe(0);
});

// The bubble is 80 wide in a container of 300. Centred on 270 it would start at 230, beyond the
// limit of 216, and is held there; at 290 it may go on to 228.
it.each([
  { point: "in the middle", x: 150, left: 110 },
  { point: "at the left edge", x: 5, left: -8 },
  { point: "near the right edge", x: 270, left: 216 },
  { point: "at the right edge", x: 290, left: 228 },
])("the bubble of a point $point stays in sight", ({ x, left }) => {
  expect(bubbleLeft(x, 80, { width: 300, height: 100 })).toBe(left);
});

// The tops divide by three into round steps: 6 into 2, 75 into 25 and 3 into 1. Values that are
// zero, negative or not a number still give a scale of 3, not one without height.
it.each([
  { values: [3.5, 1.2], top: 6 },
  { values: [70], top: 75 },
  { values: [0], top: 3 },
  { values: [Number.NaN, -20], top: 3 },
])("numbers at the lines are round when the values are $values", ({ values, top }) => {
  expect(topValue([{ data: values.map((value) => ({ value })) }], 3)).toBe(top);
});

it("keeps its height free from the start, so that nothing below it moves", async () => {
  const heights: number[] = [];
  const screen = await render(
    <View onLayout={({ nativeEvent }) => heights.push(nativeEvent.layout.height)}>
      <Graph datasets={[{ data: days }]} />
    </View>,
  );
  const column = screen.getByRole("button", { name: /^Tue 9/ });
  // Waits until the column has taken its measured width, as a change of height would come with
  // that step.
  await expect.poll(() => column.element().clientWidth).toBeGreaterThan(100);
  await expect.poll(() => heights.length).toBeGreaterThan(0);
  // Each layout of the wrapper was recorded, so a single distinct height means that it did not
  // change on the way. The poll before it rules out an empty list.
  expect(new Set(heights).size).toBe(1);
});

it("comes back from beneath another page as the customer left it", async () => {
  const data = Array.from({ length: 30 }, (_, day) => ({
    value: 5,
    label: `Day ${day}`,
    infoText: `${day} GB`,
  }));
  const screen = await render(
    <View style={{ width: 300 }}>
      <Graph datasets={[{ data }]} startsAtEnd />
    </View>,
  );
  const column = screen.getByRole("button", { name: "Day 12, 12 GB" });
  // The graph starts at its end, so day 12 has to be scrolled into view to be pressed. That gives
  // both a scroll position and an open bubble to lose.
  await column.click();
  await expect.element(column).toBeInViewport();

  // Hides the container, then shows it again. With `display: none` an element has no box and
  // measures zero, which must neither reset the scroll position nor close the bubble.
  for (const display of ["none", ""]) {
    screen.container.style.display = display;
    // Time enough to measure it, which a browser does with each picture.
    await new Promise((done) => setTimeout(done, 100));
  }
  await expect.element(screen.getByTestId(InfoViewTestIds.text)).toHaveTextContent("12 GB");
  await expect.element(column).toBeInViewport();
});
