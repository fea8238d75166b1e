/*
 * Times one key in the filter of the feature flags, after pressing through the panels that lead
 * there.
 */
import { type Measures, within } from "../figures.mts";
import { timeAfterKey } from "../stopwatch.mts";
import { button, openApp, rest } from "../visits.mts";

export const debug: Measures = {
  filter: within(50, "A key in the filter of all flags", async () => {
    const page = await openApp({ flags: { SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: false } });
    await button(page, "Configuration").click();
    await button(page, "Runtime tools").click();
    await button(page, "Feature flags").click();
    await page.getByRole("textbox", { name: "Filter" }).focus();
    // Comes after the focus, so that whatever focusing sets off is over before the key is timed.
    await rest(page);
    return timeAfterKey(page, "a");
  }),
};
