/*
 * Drags a row in a browser by three distances and follows its left edge. A short drag springs
 * back, a middle one rests with the button uncovered, and a long one carries out the action. The
 * steps build on each other: the click closes the row again before the last drag.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { SwipeableWrapper } from "./SwipeableWrapper";

it("uncovers the action with a short swipe and carries it out with a long one", async () => {
  const onDelete = vi.fn();
  // Throws on purpose: a failing callback must stop neither the row nor the action.
  const onSwipeEndCallback = vi.fn(() => {
    throw new Error("closed");
  });
  const screen = await render(
    <SwipeableWrapper
      rowName="Visa 4821"
      rightLabel="Delete"
      onSwipeLeftAction={onDelete}
      onSwipeEndCallback={onSwipeEndCallback}
    >
      <View style={{ height: 64, backgroundColor: "white" }}>
        <Text text="Visa 4821" />
      </View>
    </SwipeableWrapper>,
  );
  const row = screen.getByTestId("content_SwipeableWrapper");
  const left = () => Math.round(row.element().getBoundingClientRect().left);
  const start = left();
  const button = screen.getByRole("button", { name: "Delete: Visa 4821" });
  const buttonWidth = Math.round(button.element().getBoundingClientRect().width);
  // Phones' screen readers, which cannot swipe, find no button in what is wholly transparent.
  expect(button.element().checkVisibility({ opacityProperty: true })).toBe(true);
  const swipe = (distance: number) =>
    userEvent.dragAndDrop(row, document.body, {
      sourcePosition: { x: 350, y: 30 },
      targetPosition: { x: 350 - distance, y: 30 },
      steps: 40,
      force: true,
    });

  // 30 points are enough to start the pan, which needs 10, but less than the button's minimum
  // width of 44.
  await swipe(30);
  await expect.poll(left).toBe(start);

  await swipe(buttonWidth + 40);
  await expect.poll(left).toBe(start - buttonWidth);
  await button.click();
  await expect.poll(left).toBe(start);
  expect(onDelete).toHaveBeenCalledTimes(1);

  await swipe(320);
  // Polled, because the action runs after the row has finished sliding out.
  await expect.poll(() => onDelete.mock.calls.length).toBe(2);
  // One call for each of the three drags; the click on the button adds none.
  expect(onSwipeEndCallback).toHaveBeenCalledTimes(3);
});
