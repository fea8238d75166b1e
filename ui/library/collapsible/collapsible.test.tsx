/*
 * Renders the folding views in a browser and judges them by what the page shows: height,
 * visibility, `aria-expanded` and calls of the end handler. Moves take real time, so checks after
 * a change retry until they hold.
 */
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { AnimatedCollapsibleView } from "./AnimatedCollapsibleView";
import { CollapsibleView, type CollapsibleViewProps } from "./CollapsibleView";
import { ExpandableRow } from "./ExpandableRow";

const content = <Text>Nine to eight</Text>;

it("slides its content open and takes it out of reach again", async () => {
  const view = (show: boolean) => (
    <AnimatedCollapsibleView testID="fold" show={show} animationDuration={50} resetAnimationValue>
      {content}
    </AnimatedCollapsibleView>
  );
  const screen = await render(view(false));
  // A function, so that `expect.poll` measures the element anew on each try.
  const height = () => screen.getByTestId("fold").element().getBoundingClientRect().height;
  await expect.element(screen.getByText("Nine to eight")).not.toBeVisible();
  expect(height()).toBe(0);
  await screen.rerender(view(true));
  await expect.poll(height).toBeGreaterThan(10);
  await screen.rerender(view(false));
  await expect.element(screen.getByText("Nine to eight")).not.toBeVisible();
});

it("tells the end of a move, but not of one that was interrupted", async () => {
  const onAnimationEnd = vi.fn();
  const screen = await render(
    <ExpandableRow title="Hours" onAnimationEnd={onAnimationEnd}>
      {content}
    </ExpandableRow>,
  );
  const row = screen.getByRole("button", { name: "Hours" });
  // Clicks the DOM node directly, so that the second press can land while the first move is still
  // under way.
  const press = () => (row.element() as HTMLElement).click();
  press();
  await expect.element(row).toHaveAttribute("aria-expanded", "true");
  press();
  await expect.poll(() => onAnimationEnd.mock.calls.length).toBe(1);
  await expect.element(screen.getByText("Nine to eight")).not.toBeVisible();
  // The content is hidden again by now, so the one call belongs to the closing move; the opening
  // one was cut short.
  expect(onAnimationEnd).toHaveBeenCalledOnce();
});

it("draws what it can of a header and a content that the server describes", async () => {
  // The cast takes the description past the type check; the row must still open.
  const strange = { label: "Hours", expandedView: { tag: "Nothing" } } as unknown as CollapsibleViewProps;
  const screen = await render(<CollapsibleView {...strange} />);
  await screen.getByRole("button", { name: "Hours" }).click();
  await expect.element(screen.getByRole("button")).toHaveAttribute("aria-expanded", "true");
});
