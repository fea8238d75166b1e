/*
 * Tests the timer against a clock that the test moves by hand, and the rolling number with a sweep
 * of one millisecond.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Countdown } from "./Countdown";
import { CountdownTimer } from "./CountdownTimer";

it("counts down to the event and then goes, or stays at zero", async () => {
  // `setTimeout` stays real, as the retrying checks need time to pass. The date stands still
  // between advances, so exactly 2000 ms are left at first.
  vi.useFakeTimers({ toFake: ["Date", "setInterval", "clearInterval"] });
  try {
    const eventDate = Date.now() + 2000;
    const screen = await render(<CountdownTimer eventDate={eventDate} showSeconds />);
    const timer = screen.getByRole("timer");
    await expect.element(timer).toHaveTextContent("00days00hours00min02sec");
    vi.advanceTimersByTime(1000);
    await expect.element(timer).toHaveTextContent("00days00hours00min01sec");
    vi.advanceTimersByTime(1000);
    await expect.element(timer).not.toBeInTheDocument();
    // Without `showSeconds` the last unit is gone, and past the event the rest stays at zero.
    await screen.rerender(<CountdownTimer eventDate={eventDate} showAfterEvent />);
    await expect.element(timer).toHaveTextContent("00days00hours00min");
  } finally {
    // In `finally`, so that a failed check doesn't leave the fake clock to later tests.
    vi.useRealTimers();
  }
});

it.each([{}, { eventDate: "soon" }, { eventDate: { day: 5 }, showAfterEvent: "yes" }])(
  "draws nothing for %o",
  async (props) => {
    const screen = await render(<CountdownTimer {...(props as object)} />);
    expect(screen.container.childElementCount).toBe(0);
  },
);

it("rolls to its end, but has nothing to show without numbers", async () => {
  const screen = await render(
    <>
      <Countdown start={12} end={9} duration={1} />
      <Countdown start={Number.POSITIVE_INFINITY} end={0} duration={1} />
      <Countdown start={"many" as never} end={0} duration={1} />
    </>,
  );
  // The lookup wants a single match, so this also proves that the other two drew nothing.
  await expect.element(screen.getByRole("img")).toHaveAttribute("aria-label", "9");
});
