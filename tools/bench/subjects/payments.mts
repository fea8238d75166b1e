/*
 * Measures paying and what surrounds it: the payment page's arrival, the swipe that pays, the
 * rolling amount of the classic bill and a long payment history. Each measure starts from a home
 * page of its own. Those that count frames then wait for a text that appears only if the action
 * had its effect, so a gesture without result ends in an error and not in a good figure.
 */
import { API_ROUTES } from "../../../core/config/routes";
import { type Measures, smooth, within } from "../figures.mts";
import { framesAfterPress, framesDuring, middleOfBox, timeAfterData } from "../stopwatch.mts";
import { button, openHome, rest, words } from "../visits.mts";

/**
 * The swipe's 45 moves, at one for each frame, take about 750 ms at 60 frames a second. The rest
 * of the second covers what follows the release.
 */
const SWIPE_MS = 1000;

export const payments: Measures = {
  page: within(300, "The payment page, after its data", async () => {
    const page = await openHome();
    const { x, y } = await middleOfBox(button(page, "Make a payment"));
    const wanted = { path: API_ROUTES.PAYMENTS.oneClickPayment, texts: ["Swipe to pay", "Everyday card"] };
    return timeAfterData(page, wanted, () => page.mouse.click(x, y));
  }),

  swipe: smooth("Swiping to pay", async () => {
    const page = await openHome();
    await button(page, "Make a payment").click();
    await button(page, /^Swipe to/).waitFor();
    await rest(page);
    const { x, y } = await middleOfBox(button(page, /^Swipe to/));
    await page.mouse.down();
    const frames = await framesDuring(page, SWIPE_MS, async () => {
      // The browser takes one move for each frame.
      await page.mouse.move(x + 330, y, { steps: 45 });
      // Let go within the counted time, so that the frames after the release belong to the figure.
      await page.mouse.up();
    });
    await words(page, "Thanks for your payment").waitFor();
    return frames;
  }),

  roll: smooth("The classic bill's amount rolling to another account's", async () => {
    const page = await openHome({ flagSet: "legacy" });
    await page.getByTestId(/billChevronTestId/).click();
    await rest(page);
    const frames = await framesAfterPress(page.getByTestId(/touchableServiceTestID/).last(), 900);
    await words(page, "$80.00").waitFor();
    return frames;
  }),

  history: smooth("Opening a history of 200 payments, and all of its rows", async () => {
    const page = await openHome({ fillers: { payments: 200 } });
    await page.getByRole("button", { name: "Profile", exact: true }).first().click();
    await button(page, /^Payment history/).waitFor();
    await rest(page);
    const opening = await framesAfterPress(button(page, /^Payment history/), 1000);
    const unfolding = await framesAfterPress(button(page, "See more payments"), 1000);
    await words(page, "$40.10").waitFor();
    // The worse of the two counts. With 58 frames for the opening and 41 for the unfolding, the
    // figure is 41.
    return Math.min(opening, unfolding);
  }),
};
