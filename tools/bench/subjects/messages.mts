/*
 * Measures an inbox that receives 1000 messages after the home page has loaded: the time until
 * they are listed, and the frames while the list scrolls. Both measures fill and open the inbox
 * the same way; the second ignores the time and uses the opening only to get to the list.
 */
import type { Page } from "playwright";
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterData } from "../stopwatch.mts";
import { app, button, openHome, rest } from "../visits.mts";

const NEW_MESSAGES = 1000;

/** The inbox shows what was fetched at the sign-in; of these it learns from its own request. */
async function homeWithFullInbox() {
  const page = await openHome();
  const data = { count: NEW_MESSAGES };
  await page.request.post(`${app}/sandbox/messages`, { data, failOnStatusCode: true });
  return page;
}

async function untilAllAreListed(page: Page) {
  // Found before the timing, so that the click inside it goes straight to a point, without a
  // search for the button.
  const { x, y } = await middleOfBox(button(page, /^Messages/));
  return timeAfterData(page, { path: "contentType=message", texts: ["All (99+)"] }, () =>
    page.mouse.click(x, y),
  );
}

export const messages: Measures = {
  first: within(300, "First rows of 1000 messages, after their data", async () =>
    untilAllAreListed(await homeWithFullInbox()),
  ),
  scroll: smooth("Scrolling an inbox of 1000 messages", async () => {
    const page = await homeWithFullInbox();
    await untilAllAreListed(page);
    await rest(page);
    return framesWhileScrolling(page, { y: 100 }, { x: 195, y: 500 });
  }),
};
