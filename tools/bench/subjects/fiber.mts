/*
 * Measures a page of internet plans while its ring is dragged, after a station is pressed, and
 * while it scrolls. Each measure opens the page anew, which means passing the shop's address check
 * first. The drag also reads the price along the way, so that a thumb which moves without changing
 * the plan is an error and not a good figure.
 */
import type { Page } from "playwright";
import { type Measures, smooth, within } from "../figures.mts";
import { framesDuring, framesWhileScrolling, middleOfBox, timeAfterTap } from "../stopwatch.mts";
import { button, openHome, rest, words } from "../visits.mts";

const DRAGGING_MS = 4000;
/** A hand that looks for its plan goes from one end to the other in this time. */
const WAY_MS = 1000;
const PRICE = /^\$(55|65|80)\.00$/;

/** The plans of an address that the shop has checked. */
async function openPlans(): Promise<Page> {
  const page = await openHome();
  await page.getByRole("tab", { name: "Shop" }).click();
  await button(page, "Internet plans").click();
  await button(page, "Check availability").click();
  await page.getByRole("textbox", { name: "Street address" }).fill("88 Maple Row");
  await page.getByRole("textbox", { name: "ZIP code" }).fill("27608");
  await button(page, "Check address").click();
  await button(page, "See plans").click();
  await words(page, "$65.00").waitFor();
  await rest(page);
  return page;
}

/** To and fro along the ring's right side, past two stations, while the page follows each plan. */
async function framesWhileDragging(page: Page): Promise<number> {
  const thumb = page.getByTestId("RingPickerThumb");
  await thumb.scrollIntoViewIfNeeded();
  // This also hovers over the thumb, so the mouse is already on it when its button goes down.
  const { x, y } = await middleOfBox(thumb);
  await page.mouse.down();
  const seen = new Set<string>();
  const frames = await framesDuring(page, DRAGGING_MS, async () => {
    const started = Date.now();
    for (let time = 0; time < DRAGGING_MS; time = Date.now() - started) {
      // The pointer swings between y and 170 points below it: 0 at the start, 85 after 500 ms, 170
      // after 1000 ms and back at 2000 ms. It follows the clock and not a count of steps, so a
      // slow page does not slow the hand.
      await page.mouse.move(x + 10, y + 85 - 85 * Math.cos((time / WAY_MS) * Math.PI));
      // Reading stops once two different prices have been seen, so that it takes no more of the
      // page's time than the proof needs.
      if (seen.size < 2) seen.add((await words(page, PRICE).textContent()) ?? "");
      await page.waitForTimeout(10);
    }
  });
  await page.mouse.up();
  if (seen.size < 2) throw new Error("The plan did not change");
  return frames;
}

export const fiber: Measures = {
  drag: smooth("Dragging the ring's thumb while the page follows", async () =>
    framesWhileDragging(await openPlans()),
  ),

  price: within(100, "A fiber plan's price after its station is pressed", async () => {
    const page = await openPlans();
    const station = button(page, "Fiber 1000, $80 a month");
    await station.scrollIntoViewIfNeeded();
    return timeAfterTap(page, await middleOfBox(station), "$80.00");
  }),

  scroll: smooth("Scrolling fiber's plans past the film", async () =>
    framesWhileScrolling(await openPlans(), { y: 10 }),
  ),
};
