/*
 * Measures the home page from its first data to its finished cards, and then its animation, its
 * scrolling and a tap on a chart. The first measure starts from a page that is not signed in; the
 * others take a home that is already open.
 */
import { type Measures, smooth, within } from "../figures.mts";
import {
  framesDuring,
  framesWhileScrolling,
  middleOfBox,
  timeAfterData,
  timeAfterTap,
} from "../stopwatch.mts";
import { openApp, openHome, rest, signIn } from "../visits.mts";

export const home: Measures = {
  cards: within(300, "The newer home's first cards, after their data", async () => {
    const page = await openApp();
    const wanted = { path: "zidarudu-home-skeleton", texts: ["Welcome, Jane", "See bill details"] };
    // Signing in is handed over as the action, because it asks for the data: timeAfterData must be
    // listening for the answer before that.
    return timeAfterData(page, wanted, () => signIn(page));
  }),

  background: smooth("The dynamic home with its moving background", async () =>
    framesDuring(await openHome({ flagSet: "new" }), 3000),
  ),

  widgets: smooth("Scrolling the dynamic home through its widgets", async () =>
    framesWhileScrolling(await openHome({ flagSet: "new" }), { y: 50 }),
  ),

  chart: within(100, "A tap on a usage chart, until its tooltip is drawn", async () => {
    const page = await openHome({ flagSet: "new" });
    const row = page.getByRole("radio", { name: /^Tablet/ }).first();
    // The row may not be drawn until it is near, so the page is turned 300 points at a time, with
    // a pause to let it catch up.
    while (!(await row.isVisible())) {
      await page.mouse.wheel(0, 300);
      await page.waitForTimeout(200);
    }
    const chart = page.getByRole("img", { name: /Today/ }).nth(1);
    await chart.hover();
    await rest(page);
    const { x, y } = await middleOfBox(chart);
    // The tablet's line runs along the bottom.
    return timeAfterTap(page, { x, y: y + 55 }, "Tablet");
  }),
};
