/*
 * Renders the stepper in a browser and checks its default look by measured widths. The cases cover
 * whole and partial progress, values beyond both ends and a total of zero; a second test lowers
 * the progress of a stepper already on screen.
 */
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { ProgressStepper } from "./ProgressStepper";

it.each([
  { progress: 2, total: 5, fills: [100, 100, 0, 0, 0] },
  { progress: 2.5, total: 4, fills: [100, 100, 50, 0] },
  { progress: 7, total: 3, fills: [100, 100, 100] },
  { progress: -1, total: 2, fills: [0, 0] },
  { progress: 1, total: 0, fills: [] },
])("$progress of $total fills the segments $fills", async ({ progress, total, fills }) => {
  const screen = await render(<ProgressStepper progress={progress} total={total} />);
  const shares = () =>
    fills.map((_, index) => {
      const fill = screen.getByTestId(`progress-step-fill-${index}`).element();
      return Math.round((100 * fill.clientWidth) / (fill.parentElement?.clientWidth ?? 0));
    });
  // Polled, because a spring moves the fills and a single reading could catch them midway.
  await expect.poll(shares).toEqual(fills);
  // The widths are read for the expected segments alone; this count also notices surplus ones.
  expect(screen.container.querySelectorAll("[data-testid^=progress-step-fill]")).toHaveLength(total);
});

it("shows a step back at once", async () => {
  const screen = await render(<ProgressStepper progress={3} total={3} />);
  await screen.rerender(<ProgressStepper progress={2} total={3} />);
  await expect.element(screen.getByTestId("progress-step-fill-2")).toHaveStyle({ width: "0%" });
  await expect.element(screen.getByRole("progressbar")).toHaveAttribute("aria-valuenow", "2");
});
