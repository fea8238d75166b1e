/*
 * Renders each kind of bar in a browser and compares two things: what a screen reader is told and
 * how wide the filling really is. Both come from the same props by different routes, so each row
 * of the table states both.
 */
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { ProgressBarNative } from "./ProgressBarNative";
import { ProgressTracker, ProgressTrackerVariant } from "./ProgressTracker";
import { TopProgressBar } from "./TopProgressBar";

const { SEGMENTED } = ProgressTrackerVariant;

// `said` is the current value and the maximum; `shares` holds one percentage per bar. The last row
// passes 1.2, which is limited to 1, and an unknown colour, which must not break the bar.
it.each<{ progress: string; bar: ReactElement; said: string; shares: number[] }>([
  {
    progress: "1 of 4",
    bar: <ProgressTracker currentStep={1} totalSteps={4} />,
    said: "1 of 4",
    shares: [25],
  },
  {
    progress: "2 of 4 in segments",
    bar: <ProgressTracker currentStep={2} totalSteps={4} variant={SEGMENTED} />,
    said: "2 of 4",
    shares: [100, 100, 0, 0],
  },
  {
    progress: "50 %",
    bar: <TopProgressBar progress={50} testID="progressTracker" />,
    said: "50 of 100",
    shares: [50],
  },
  {
    progress: "too much",
    bar: <ProgressBarNative progress={1.2} color="pink" testID="progressTracker" />,
    said: "100 of 100",
    shares: [100],
  },
])("shows $progress as $shares", async ({ bar, said, shares }) => {
  const screen = await render(bar);
  // `element()` fails on several matches, so this also proves that four segments are announced as
  // one bar.
  const state = screen.getByRole("progressbar").element();
  expect(`${state.getAttribute("aria-valuenow")} of ${state.getAttribute("aria-valuemax")}`).toBe(said);
  const filled = (element: Element) =>
    Math.round((100 * element.children[0]!.clientWidth) / element.clientWidth);
  // Widths may still be moving after the first drawing, so they are measured again until they
  // match.
  await expect.poll(() => screen.getByTestId("progressTracker").elements().map(filled)).toEqual(shares);
});
