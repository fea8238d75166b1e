/*
 * Moves through three pages in a browser, first by arrow and then by dot, and checks what is in
 * view and what is reported.
 */
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CarouselWithArrows } from "./CarouselWithArrows";

it("leads through its pages by arrow and by dot", async () => {
  const onIndexChange = vi.fn();
  const screen = await render(
    <CarouselWithArrows itemName="Card" onIndexChange={onIndexChange}>
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </CarouselWithArrows>,
  );
  const [previous, next] = ["Previous", "Next"].map((name) => screen.getByRole("button", { name }));
  await expect.element(previous!).toBeDisabled();
  await next!.click();
  await expect.element(screen.getByText("Two")).toBeInViewport();
  await screen.getByRole("button", { name: "Card 3 of 3" }).click();
  await expect.element(screen.getByText("Three")).toBeInViewport();
  await expect.element(next!).toBeDisabled();
  // Each press reports once. The carousel moving to its new page must not add a second call.
  expect(onIndexChange.mock.calls).toEqual([[1], [2]]);
});
