/*
 * Renders a plain shape in ShimmerEffect within a 200-wide box and checks the layout, then the
 * browser's own list of animations.
 */
import { View } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { ShimmerEffect } from "./ShimmerEffect";

it("keeps its shapes as they are, and moves for as long as they are there", async () => {
  const screen = await render(
    <View style={{ width: 200 }}>
      <ShimmerEffect>
        <View testID="shape" style={{ width: "60%", height: 28 }} />
      </ShimmerEffect>
    </View>,
  );
  const shape = screen.getByTestId("shape").element();
  const { width, height } = shape.parentElement!.getBoundingClientRect();
  // 60% of 200 is 120, so the shape's parent has to span the full box while taking its height from
  // the shape.
  expect([shape.clientWidth, shape.clientHeight, width, height]).toEqual([120, 28, 200, 28]);
  await expect.poll(() => document.getAnimations().map(({ playState }) => playState)).toEqual(["running"]);
  expect(document.getAnimations()[0]!.effect!.getTiming().iterations).toBe(Number.POSITIVE_INFINITY);
});
