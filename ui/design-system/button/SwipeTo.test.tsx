/*
 * Tests the swipe control with real drags, clicks and keys in a browser. The main concern is how
 * often it completes: not for a click or a short drag, once for a full one, and not again until it
 * has been reset.
 */
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { SwipeTo, type SwipeToHandle } from "./SwipeTo";

const TEXT = "Swipe to pay $109.38";

it("pays only when the knob is dragged far enough, and again after a reset", async () => {
  const onSwipeComplete = vi.fn();
  // The reset is reached through the ref, since the parent decides when another payment may be
  // made.
  const ref = createRef<SwipeToHandle>();
  const screen = await render(<SwipeTo ref={ref} text={TEXT} onSwipeComplete={onSwipeComplete} />);
  const knob = screen.getByRole("button", { name: TEXT });
  const track = screen.getByTestId("container_swipe_to_button");
  const { width } = track.element().getBoundingClientRect();
  // A share of 0 ends where the drag began and a share of 1 ends 40 short of the right edge. On a
  // track 400 wide, 0.5 ends at 40 + 320 · 0.5 = 200. The steps make it a series of moves instead
  // of one jump.
  const drag = (share: number) =>
    userEvent.dragAndDrop(knob, track, {
      sourcePosition: { x: 40, y: 40 },
      targetPosition: { x: 40 + (width - 80) * share, y: 40 },
      steps: 40,
    });

  await knob.click();
  await drag(0.5);
  // Waits for the knob to slide back, as the next drag takes hold of it at the left end.
  await expect.poll(() => knob.element().getBoundingClientRect().left).toBeLessThan(10);
  expect(onSwipeComplete).not.toHaveBeenCalled();

  await drag(0.95);
  // After completion the knob stays busy until the reset below.
  await expect.element(knob).toHaveAttribute("aria-busy", "true");
  expect(onSwipeComplete).toHaveBeenCalledTimes(1);

  ref.current?.resetButton();
  await expect.element(knob).toHaveAttribute("aria-busy", "false");
  knob.element().focus();
  // Enter completes without a drag, which gives keyboard users a way to pay.
  await userEvent.keyboard("{Enter}");
  expect(onSwipeComplete).toHaveBeenCalledTimes(2);
});

it("tells of a touch while it is disabled", async () => {
  const onSwipeComplete = vi.fn();
  const onDisabledTouch = vi.fn();
  const screen = await render(
    <SwipeTo disabled text={TEXT} onSwipeComplete={onSwipeComplete} onDisabledTouch={onDisabledTouch} />,
  );
  // The touch lands on the track, and it is reported without counting as a swipe.
  await screen.getByTestId("container_swipe_to_button").click();
  expect(onDisabledTouch).toHaveBeenCalledTimes(1);
  expect(onSwipeComplete).not.toHaveBeenCalled();
});

it("pays once for two activations in one tick", async () => {
  const onSwipeComplete = vi.fn();
  const screen = await render(<SwipeTo text={TEXT} onSwipeComplete={onSwipeComplete} />);
  const knob = screen.getByRole("button", { name: TEXT }).element();
  // Both events are sent in the same tick, with no render in between. A guard that waits for new
  // state to be rendered would let the second one through, and awaited key presses would not show
  // that.
  for (const key of ["Enter", "Enter"])
    knob.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
  expect(onSwipeComplete).toHaveBeenCalledTimes(1);
});

it("pays on a device that cannot vibrate, too, without an error that nobody handles", async () => {
  // Preventing the default keeps the browser from reporting the rejection itself, so the assertion
  // on this mock decides the test.
  const unhandled = vi.fn((event: PromiseRejectionEvent) => event.preventDefault());
  window.addEventListener("unhandledrejection", unhandled);
  // An own property hides the one that navigator inherits. It has to be configurable, or it could
  // not be deleted at the end.
  Object.defineProperty(navigator, "vibrate", { value: undefined, configurable: true });
  const onSwipeComplete = vi.fn();
  const screen = await render(<SwipeTo text={TEXT} onSwipeComplete={onSwipeComplete} />);
  screen.getByRole("button", { name: TEXT }).element().focus();
  await userEvent.keyboard("{Enter}");
  expect(onSwipeComplete).toHaveBeenCalledTimes(1);
  expect(unhandled).not.toHaveBeenCalled();
  // Removing the own property brings the inherited one back for later tests.
  Reflect.deleteProperty(navigator, "vibrate");
  window.removeEventListener("unhandledrejection", unhandled);
});
