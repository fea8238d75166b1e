import { type Figure, type Measures, smooth } from "../figures.mts";
import { framesDuring } from "../stopwatch.mts";
import { app, button, closePages, openApp, words } from "../visits.mts";

const LINES_MBPS = [5, 50, 200];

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
      const label = await page.getByRole("group", { name: /^Download/ }).getAttribute("aria-label");
      const measured = Number(/[\d.]+/.exec(label ?? "")?.[0]);
      const value = Math.abs(measured / mbps - 1) * 100;
      figures.push({
        what: `The speed test's error on a line of ${mbps} Mbps`,
        value,
        unit: "%",
        atMost: 10,
      });
      await closePages();
    }
    return figures;
  },

  dial: smooth("The dial while it measures", async () => {
    const page = await startTest(50);
    await words(page, /^\d+\.\d\d$/).waitFor();
    return framesDuring(page, 3000);
  }),
};
