/*
 * Measures the frame rate while the costs drawer of a cart is dragged up and down by the mouse.
 * The drawer's place is compared with where it began, so that a drag which moves nothing fails
 * instead of giving a fine figure.
 */
import type { Page } from "playwright";
import { type Measures, smooth } from "../figures.mts";
import { framesDuring } from "../stopwatch.mts";
import { newPage, rest, scenes, VIEWPORT } from "../visits.mts";

const DRAGGING_MS = 2000;

async function framesWhileDragging(page: Page): Promise<number> {
  await page.goto(`${scenes}/?costs`);
  const drawer = page.getByRole("button", { name: "All costs" });
  await drawer.waitFor();
  await rest(page);
  const bar = await drawer.boundingBox();
  if (!bar) throw new Error("The drawer is not there");
  const [x, y] = [VIEWPORT.width / 3, bar.y + 10];
  await page.mouse.move(x, y);
  await page.mouse.down();
  let highest = bar.y;
  const frames = await framesDuring(page, DRAGGING_MS, async () => {
    for (let turn = 0, end = Date.now() + DRAGGING_MS; Date.now() < end; turn += 0.1) {
      // The cosine begins at 1, so the pointer sets out from y without a jump: at turn 0 it is at
      // y, at 3.14 it is 300 points higher.
      await page.mouse.move(x, y - 150 + 150 * Math.cos(turn));
      // Looks only once the pointer is near its top, and no more after a change is found, as each
      // look keeps the page busy.
      if (turn > 3 && highest === bar.y) highest = (await drawer.boundingBox())?.y ?? highest;
      await page.waitForTimeout(10);
    }
  });
  if (highest === bar.y) throw new Error("The drawer did not move");
  return frames;
}

export const broadband: Measures = {
  costs: smooth("Dragging the drawer of an internet cart's costs", async () =>
    framesWhileDragging(await newPage()),
  ),
};
