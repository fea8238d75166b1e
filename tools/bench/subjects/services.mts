/*
 * Counts the frames while the services page scrolls with 100 lines on it.
 */
import { type Measures, smooth } from "../figures.mts";
import { framesWhileScrolling } from "../stopwatch.mts";
import { openServices } from "../visits.mts";

export const services: Measures = {
  lander: smooth("Scrolling a services lander of 100 lines", async () =>
    framesWhileScrolling(await openServices({ fillers: { lines: 100 } }), { y: 150 }),
  ),
};
