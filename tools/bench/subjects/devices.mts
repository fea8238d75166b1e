/*
 * Measures the sheet with a home's 250 devices in two ways: scrolling it, and narrowing it with a
 * pill. Both open it afresh, so neither starts from what the other has left.
 */
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterTap } from "../stopwatch.mts";
import { button, openApp, rest, signIn, words } from "../visits.mts";

/** The sheet that lists the 250 devices of Inés's first home. */
async function openList() {
  const page = await openApp();
  await signIn(page, "ines");
  await page.getByRole("tab", { name: "Services" }).click();
  await button(page, /^\d{3} devices connected$/).click();
  await words(page, /^Devices: \d{3}$/).waitFor();
  await rest(page);
  return { page, sheet: page.getByRole("dialog") };
}

export const devices: Measures = {
  list: smooth("Scrolling a home of 250 devices", async () => {
    const { page, sheet } = await openList();
    // The wheel turns whatever lies under the pointer, so it is held over a row of the sheet.
    const row = await middleOfBox(sheet.getByRole("button", { name: /^TV \d/ }).first());
    return framesWhileScrolling(page, { y: 100 }, row);
  }),

  pill: within(100, "From a pill to the narrowed list of 250 devices", async () => {
    const { page, sheet } = await openList();
    // The space after "Camera" matters: the pill's own "Cameras" does not contain it, so only
    // other texts can end the watch.
    return timeAfterTap(page, await middleOfBox(sheet.getByText("Cameras", { exact: true })), "Camera ");
  }),
};
