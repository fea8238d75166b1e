import type { Page } from "playwright";
import type { Measures } from "../figures.mts";
import { button, openApp, signIn, WELCOME } from "../visits.mts";

/** Within this time the app takes a page's repeated message for the same one. */
const MESSAGE_PAUSE_MS = 1000;

async function heapMbAfterRoad(page: Page): Promise<number> {
  await signIn(page);
  await button(page, "See bill details").click();
  await page.frameLocator("iframe").last().getByRole("button", { name: "Back to the app" }).click();
  await page.getByRole("button", { name: "Profile", exact: true }).first().click();
  await button(page, "Settings").click();
  await button(page, "Sign out").click();
  await page.getByText(WELCOME).waitFor();
  await page.waitForTimeout(MESSAGE_PAUSE_MS);
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 1024 / 1024;
}

export const memory: Measures = {
  async road() {
    const page = await openApp();
    // The first walk loads the screens: what it leaves is the app itself.
    const loaded = await heapMbAfterRoad(page);
    for (let walk = 0; walk < 2; walk++) await heapMbAfterRoad(page);
    const value = Math.max(0, (await heapMbAfterRoad(page)) - loaded);
    return [{ what: "Memory that three more walks of the first road leave", value, unit: "MB", atMost: 2 }];
  },
};
