/*
 * Measures the page of Velora's plans: the time from its feed to the first card, and the frames
 * while it scrolls. Both start from an address already checked in the shop, with the button to the
 * plans in sight, and differ in whether the press on it is timed.
 */
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, timeAfterData } from "../stopwatch.mts";
import { button, openHome, rest, words } from "../visits.mts";

/**
 * Ends the timing in one measure and tells the other that the page is ready to scroll.
 */
const FIRST_CARD = "One box, and you're online";

/** What the shop offers at an address where there is Velora. */
async function openShopOffer() {
  const page = await openHome();
  await page.getByRole("tab", { name: "Shop" }).click();
  await button(page, "Internet plans").click();
  await button(page, "Check availability").click();
  await page.getByRole("textbox", { name: "Street address" }).fill("15 Maple Creek Road");
  await page.getByRole("textbox", { name: "ZIP code" }).fill("78676");
  await button(page, "Check address").click();
  // This button stands for a finished check of the address; both measures press it next.
  await button(page, "See plans").waitFor();
  await rest(page);
  return page;
}

export const velora: Measures = {
  page: within(300, "The Velora page's first cards after its feed", async () => {
    const page = await openShopOffer();
    return timeAfterData(page, { path: "/wireless-broadband/offer", texts: [FIRST_CARD] }, () =>
      button(page, "See plans").click(),
    );
  }),

  scroll: smooth("Scrolling the Velora page while a film plays", async () => {
    const page = await openShopOffer();
    await button(page, "See plans").click();
    await words(page, FIRST_CARD).waitFor();
    await rest(page);
    return framesWhileScrolling(page, { y: 10 });
  }),
};
