/*
 * Checks the speed test for truth and for smoothness. The sandbox plays a line of known speed, so
 * the result can be compared with what it should be; the other measures count frames of the dial,
 * of the heart on the home page and of a long history. What the sandbox is to answer is set before
 * the page asks for it.
 */
import { type Figure, type Measures, smooth } from "../figures.mts";
import { framesDuring, framesWhileScrolling } from "../stopwatch.mts";
import { app, button, closePages, openApp, rest, signIn, words } from "../visits.mts";

const LINES_MBPS = [5, 50, 200];
const DAY_MS = 86_400_000;

/**
 * The speed is set before the test's page opens, and the test already runs when the page is
 * returned.
 */
async function startTest(downMbps: number) {
  const page = await openApp();
  await page.request.post(`${app}/sandbox/line`, { data: { downMbps }, failOnStatusCode: true });
  await page.goto(`${app}/acctmgmt/deeplink?action=speedTest`);
  await button(page, "Go").click();
  return page;
}

export const speed: Measures = {
  async accuracy() {
    const figures: Figure[] = [];
    for (const mbps of LINES_MBPS) {
      const page = await startTest(mbps);
      // Waits until a group whose name begins with "Download" is there.
      const label = await page.getByRole("group", { name: /^Download/ }).getAttribute("aria-label");
      // Takes the first number in the label. A label without one gives NaN, not zero.
      const measured = Number(/[\d.]+/.exec(label ?? "")?.[0]);
      // The distance from the true speed in percent, in either direction. A result of 48.5 on the
      // line of 50 gives 3, and so does 51.5.
      const value = Math.abs(measured / mbps - 1) * 100;
      figures.push({
        what: `The speed test's error on a line of ${mbps} Mbps`,
        value,
        unit: "%",
        atMost: 10,
      });
      // Closes every open page, so that the next line is measured without the last one beside it.
      await closePages();
    }
    return figures;
  },

  dial: smooth("The dial while it measures", async () => {
    const page = await startTest(50);
    // The first number with two decimals shows that measuring has begun; frames before it would be
    // those of a dial at rest.
    await words(page, /^\d+\.\d\d$/).waitFor();
    return framesDuring(page, 3000);
  }),

  heart: smooth("The heart while it counts", async () => {
    const page = await openApp({ flagSet: "new" });
    await signIn(page);
    await page.getByRole("img", { name: "Checking your connection" }).scrollIntoViewIfNeeded();
    await page.getByRole("img", { name: /^Score/ }).waitFor();
    return framesDuring(page, 1500);
  }),

  history: smooth("Scrolling a history of 300 tests", async () => {
    const page = await openApp({ flagSet: "new" });
    // One test a day, the newest a day old. Age 20 is a test of 21 days ago with 130 down and 26
    // up. The remainders keep the values between 100 and 260, and between 20 and 26.
    const data = Array.from({ length: 300 }, (_, age) => ({
      id: String(age),
      dateTimeStamp: Date.now() - (age + 1) * DAY_MS,
      downloadSpeedFormatted: String(100 + (age % 17) * 10),
      uploadSpeedFormatted: String(20 + (age % 7)),
      latency: 24,
      deviceName: "Phone",
    }));
    const body = { card: {}, history: { device: { label: "Device", data } } };
    await page.request.post(`${app}/sandbox/faults`, { data: [{ route: "GET */wireless-history", body }] });
    await signIn(page);
    await page.getByRole("button", { name: "History", exact: true }).click();
    await button(page, /^Choose dates/).click();
    await page.getByRole("dialog").getByText("Show all tests").click();
    // While the dialog still lay over the list, the scrolling would meet the dialog.
    await page.getByRole("dialog").waitFor({ state: "detached" });
    await rest(page);
    return framesWhileScrolling(page, { y: 100 }, { x: 195, y: 700 });
  }),
};
