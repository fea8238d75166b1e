/*
 * Checks the donut at three levels: the drawn ring in a browser, the data that `useDonutGraph`
 * prepares, and the conversion of shadow tokens into drop shadow props.
 */
import { expect, it } from "vitest";
import { render, renderHook } from "vitest-browser-react";
import { DonutGraph } from "./DonutGraph";
import { getShadowProps, shadowPropsFromShadowBox } from "./donutShadow";
import { type DonutSlice, useDonutGraph } from "./useDonutGraph";

it("draws one slice for each share, and none for what is not a list", async () => {
  // The third slice has no value, so it counts as zero: it adds no path, yet its label stays in
  // the ring's accessible name.
  const slices = [{ value: 315, label: "315 GB" }, { value: 77, label: "77 GB" }, { label: "None" }];
  const screen = await render(<DonutGraph data={slices} gap={8} />);
  const ring = screen.getByRole("img", { name: "315 GB, 77 GB, None" });
  await expect.element(ring).toBeVisible();
  expect(ring.element().querySelectorAll("path")).toHaveLength(2);

  // The cast gets an object past the type check, as untyped data could. The hook treats it as an
  // empty list, which leaves the track's single circle and no slices.
  await screen.rerender(<DonutGraph data={{ value: 5 } as unknown as DonutSlice[]} testId="usage" />);
  const empty = screen.getByTestId("usage").element();
  expect([empty.querySelectorAll("path").length, empty.querySelectorAll("circle").length]).toEqual([0, 1]);
});

it("a slice's own label look wins over the graph's", async () => {
  const { result } = await renderHook(() =>
    useDonutGraph({ data: [{}, { labelProps: { shadow: "lg" } }], sliceLabelProps: { shadow: "sm" } }),
  );
  // Neither slice has a value, so `y` falls back to 0.
  expect(result.current.donutData).toEqual([
    { labelProps: { shadow: "sm" }, y: 0 },
    { labelProps: { shadow: "lg" }, y: 0 },
  ]);
});

it("a drop shadow has the measures of the level it is named after, on every platform", () => {
  expect(getShadowProps("sm")).toMatchObject({ dx: 0, dy: 2, stdDeviation: 2, floodOpacity: 0.16 });
  // Each plain object inherits `toString`, so a lookup that did not ask for own keys would find a
  // function here instead of a shadow.
  expect(getShadowProps("toString")).toBeUndefined();
  // No `shadowOpacity` is given, which leads to the default of 0.2.
  const box = { shadowOffset: { width: 0, height: 2 }, shadowRadius: 2, shadowColor: "#000" };
  expect(shadowPropsFromShadowBox(box).floodOpacity).toBe(0.2);
});
