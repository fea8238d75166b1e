/*
 * Opens a phone in the shop and times a tap on one of its colors until the page says that
 * something is sold out.
 */
import type { Page } from "playwright";
import { type Measures, within } from "../figures.mts";
import { middleOfBox, timeAfterTap } from "../stopwatch.mts";
import { button, openHome, rest, words } from "../visits.mts";

/** The phone that is sold out in one of its colors. */
async function openPhone(): Promise<Page> {
  const page = await openHome();
  await page.getByRole("tab", { name: "Shop" }).click();
  await button(page, "Phone and devices").click();
  // The anchors keep out longer texts that only contain this name.
  await words(page, /^Lumo 11$/).click();
  await words(page, /\/mo\./).waitFor();
  await rest(page);
  return page;
}

export const devicePage: Measures = {
  color: within(100, "A phone's color, until each capacity says what it costs in it", async () => {
    const page = await openPhone();
    const lilac = await middleOfBox(page.getByRole("radio", { name: "Lilac" }));
    // Only an element that did not show the text before the tap ends the watch.
    return timeAfterTap(page, lilac, "Sold out");
  }),
};
