/*
 * Measures the pages of a single line: the time to the dashboard's first cards, the scrolling of
 * the device details and the opening of a usage bubble. The same press on the line's number leads
 * to the dashboard or to the details, depending on the flag set.
 */
import { type Measures, smooth, within } from "../figures.mts";
import { framesAfterPress, framesWhileScrolling, middleOfBox, timeAfterData } from "../stopwatch.mts";
import { button, openServices, rest, words } from "../visits.mts";

const JANES_LINE = /010-0142/;

async function openDeviceDetails() {
  const page = await openServices({ flagSet: "new" });
  await words(page, JANES_LINE).click();
  await button(page, /^Hotspot/).waitFor();
  await rest(page);
  return page;
}

export const wireless: Measures = {
  dashboard: within(300, "The wireless dashboard's first cards, after their data", async () => {
    const page = await openServices();
    const { x, y } = await middleOfBox(words(page, JANES_LINE));
    const wanted = { path: "wireless-dashboard-", texts: ["Upgrade ready", "Unlimited Premium"] };
    return timeAfterData(page, wanted, () => page.mouse.click(x, y));
  }),

  details: smooth("Scrolling the device details page", async () =>
    framesWhileScrolling(await openDeviceDetails(), { y: 30 }),
  ),

  bubble: smooth("A usage bubble opening", async () => {
    const page = await openDeviceDetails();
    const frames = await framesAfterPress(button(page, /^Hotspot/), 700);
    // Waited for after the counting, so it costs no frames, and it fails the measure if the bubble
    // did not open.
    await words(page, "60 GB in your plan").waitFor();
    return frames;
  }),
};
