/*
 * Counts the frames while the shop's first page scrolls, once its offers have appeared and the
 * page has come to rest.
 */
import { type Measures, smooth } from "../figures.mts";
import { framesWhileScrolling } from "../stopwatch.mts";
import { openHome, rest, words } from "../visits.mts";

export const shop: Measures = {
  lander: smooth("Scrolling the shop's lander while its word changes", async () => {
    const page = await openHome();
    await page.getByRole("tab", { name: "Shop" }).click();
    await words(page, /^Offer details$/).waitFor();
    await rest(page);
    return framesWhileScrolling(page, { y: 8 });
  }),
};
