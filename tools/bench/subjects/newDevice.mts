/*
 * Measures the list of phones for a new line: the frames while a long one scrolls, and the time
 * from a press on a color until the page shows it.
 */
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterTap } from "../stopwatch.mts";
import { app, openHome, rest, words } from "../visits.mts";

const CATALOGUE = "/acctmgmt/deeplink?action=catalog";

/** The phones for a new line, as many as are wanted. */
async function openCatalogue(count?: number) {
  const page = await openHome({ flagSet: "legacy" });
  // Without a count the sandbox keeps the catalogue it has. The request must come before the page
  // is opened, which then loads the longer list.
  if (count) await page.request.post(`${app}/sandbox/catalogue`, { data: { count }, failOnStatusCode: true });
  await page.goto(app + CATALOGUE);
  await words(page, "Lumo 12").waitFor();
  await rest(page);
  return page;
}

export const newDevice: Measures = {
  catalogue: smooth("Scrolling a catalogue of 300 phones in their colors", async () =>
    framesWhileScrolling(await openCatalogue(300), { y: 60 }, { x: 195, y: 500 }),
  ),

  color: within(100, "A press on a color until all prices stand", async () => {
    const page = await openCatalogue();
    await words(page, "Lumo 12").click();
    const graphite = page.getByRole("radio", { name: "Graphite" });
    await graphite.waitFor();
    await rest(page);
    // The radio's middle is worked out before the timing starts, as an argument of the call.
    return timeAfterTap(page, await middleOfBox(graphite), "Graphite");
  }),
};
