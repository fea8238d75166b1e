/*
 * Measures the usage page of a home with many devices: the time to switch to the last 24 hours,
 * and the frames while the chart of days scrolls. The two run under different flag sets, the first
 * under the new one and the second under the legacy one.
 */
import type { Page } from "playwright";
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterTap } from "../stopwatch.mts";
import { button, openApp, rest, signIn, words } from "../visits.mts";

const range = (page: Page, name: string) =>
  page.getByRole("radio", { name }).filter({ visible: true }).last();

/** The usage page of Inés's first home, with its 250 devices. */
async function openUsage(flagSet: "new" | "legacy") {
  const page = await openApp({ flagSet });
  await signIn(page, "ines");
  await page.getByRole("tab", { name: "Devices" }).click();
  await page.getByRole("button", { name: "Gateway Online" }).first().click();
  await button(page, "See usage details").click();
  await words(page, "By device").waitFor();
  await rest(page);
  return page;
}

export const usage: Measures = {
  range: within(100, "From a tag to the 24 hours of 250 devices", async () => {
    const page = await openUsage("new");
    // Only the chart of hours has this label: eleven at night.
    return timeAfterTap(page, await middleOfBox(range(page, "Last 24 hours")), "11p");
  }),

  month: smooth("Scrolling the chart of 31 days", async () => {
    const page = await openUsage("legacy");
    await range(page, "Last 31 days").click();
    // Fits names that end like ", Mar 5: 12.3 GB" or ", Mar 5: 900 B"; the letter before the B may
    // be absent.
    const days = page.getByRole("button", { name: /, \w{3} \d+: [\d.]+ \w?B$/ });
    // Counted from zero, so this is the thirty-first bar, there only once the whole month is
    // drawn.
    await days.nth(30).waitFor();
    await rest(page);
    return framesWhileScrolling(page, { x: -10 }, await middleOfBox(days.nth(29)));
  }),
};
