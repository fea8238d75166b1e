/*
 * Measures choosing a new phone for a line: the time until the phones show, what a large catalogue
 * adds to it, the change of a color and the scrolling. Control goes from the home page to the list
 * of lines and from there to the phones. The timed measures of the phones stop at the lines,
 * because the press on a line is itself what they time.
 */
import type { Page } from "playwright";
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterData, timeAfterTap } from "../stopwatch.mts";
import { app, openHome, rest, words } from "../visits.mts";

const LINES = "Which phone do you want to replace?";
const PHONES = "Choose your new phone";

async function openLines(): Promise<Page> {
  const page = await openHome({ flagSet: "legacy" });
  await words(page, "Theo").click();
  await words(page, LINES).waitFor();
  await rest(page);
  return page;
}

async function openPhones(): Promise<Page> {
  const page = await openLines();
  // The name is pressed twice on this way: on the home page, and here in the list of lines.
  await words(page, "Theo").click();
  await words(page, PHONES).waitFor();
  await rest(page);
  return page;
}

const DETAILS = "/device-upgrade/get-device-details-info";

const timeOfPhones = (page: Page) =>
  timeAfterData(page, { path: DETAILS, texts: [PHONES] }, () => words(page, "Theo").click());

export const upgrade: Measures = {
  page: within(300, "The phones for a line after their answer", async () => timeOfPhones(await openLines())),

  catalogue: within(50, "What 100 phones with 24 variants each take beyond a few", async () => {
    const few = await timeOfPhones(await openLines());
    const page = await openLines();
    // Sent after the lines are shown and before the press that asks for the phones, so the timed
    // answer carries the large catalogue.
    await page.request.post(`${app}/sandbox/catalogue`, { data: { count: 100 }, failOnStatusCode: true });
    // Only the difference counts: 120 ms with 100 phones and 85 ms with a few give 35. What both
    // runs share drops out.
    return (await timeOfPhones(page)) - few;
  }),

  color: within(100, "A phone in another color", async () => {
    const page = await openPhones();
    const color = await middleOfBox(page.getByRole("radio", { name: "Graphite" }));
    return timeAfterTap(page, color, "Color: Graphite");
  }),

  phones: smooth("Scrolling through the phones for a line", async () => {
    const page = await openPhones();
    const first = await middleOfBox(page.getByRole("radio", { name: /Lumo 12 From/ }));
    return framesWhileScrolling(page, { x: 2 }, first);
  }),
};
