/*
 * Tests the way from a real-time trigger to a reloaded card, by the requests that it causes and by
 * what the card then shows. The first test follows the configuration request and its reuse, the
 * second the waiting time.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { renderCard } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const { config } = API_ROUTES.REAL_TIME_UPDATE;
const CARDS = "/feed/cards";

/**
 * Names no waiting time, which counts as zero, so the reload follows without delay.
 */
const atOnce = { refresh: { action: { value: "WBB_CARD", killServerCache: true } } };

it("a trigger reloads the card that the back end names, which is asked again only after a failure", async () => {
  const app = await renderCard("WBB_CARD", { customer: "jane", faults: [{ route: config, status: 404 }] });
  await expect.element(app.getByText("Home internet")).toBeVisible();
  // Drawing the card has already asked for cards; these requests are cut off, so `reloads` holds
  // just the later ones.
  const drawnBy = (await app.journal(CARDS)).length;
  const reloads = async () => (await app.journal(CARDS)).slice(drawnBy);

  // This request gets the 404, and a failed answer is not kept, so the next trigger has to ask
  // again.
  await realTimeUpdateService.invokeRefresh("RG_REBOOT_OCCURRED");
  await expect.poll(() => app.journal(config)).toMatchObject([{ query: { cardName: "RG_REBOOT_OCCURRED" } }]);
  await app.haveFaults({ route: config, status: 200, body: atOnce });

  await realTimeUpdateService.invokeRefresh("RG_REBOOT_OCCURRED");
  await expect.poll(reloads).toMatchObject([{ query: { cardNames: "WBB_CARD", clearCache: "true" } }]);
  // As a web page sends it.
  await realTimeUpdateService.invokeRefresh('"RG_REBOOT_OCCURRED"');
  await expect.poll(reloads).toHaveLength(2);
  // One failed and one successful request: the quoted trigger found the kept answer once its
  // quotes were removed.
  expect(await app.journal(config)).toHaveLength(2);
});

it("the card waits as long as the back end asks, and then shows what has changed", async () => {
  const app = await renderCard("WBB_CARD", { customer: "wes" });
  await expect.element(app.getByText(/will be suspended/)).toBeVisible();
  // Eleven days on, the announced suspension has begun, but the card shows it only after a reload.
  await app.moveClock(11 * 24 * 60 * 60 * 1000);
  const start = performance.now();
  await realTimeUpdateService.invokeRefresh("SERVICE_SUSPENDED");
  await vi.waitFor(
    () => expect.element(app.getByRole("button", { name: "Reactivate now" })).toBeVisible(),
    15_000,
  );
  expect(performance.now() - start).toBeGreaterThan(1000);
});
