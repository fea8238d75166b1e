/*
 * Checks the home page of the "legacy" flag set: what is reloaded after a web page closes, how the
 * header changes with scrolling, where cards lead and whether a dismissed message stays away.
 * Cards far down are reached through `scrollTo`, which gives back the link it found so that a test
 * can press it or check it.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

/** The page draws its cards as the customer scrolls. */
async function scrollTo(page: Page, name: RegExp) {
  const link = page.getByRole("link", { name });
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    // The short wait lets a failed try end soon, and the next one scrolls another 500 pixels.
    await expect(link).toBeVisible({ timeout: 300 });
  }).toPass();
  return link;
}

test("closing a page of the shop reloads the order card alone", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await page.getByRole("button", { name: "Cart", exact: true }).first().click();
  await page.getByRole("button", { name: "Close" }).click();

  // Requests without `clearCache` are dropped, which leaves out the first load of the cards.
  const reloaded = async () =>
    (await app.journal("/feed/cards"))
      .filter(({ query }) => query.clearCache)
      .map(({ query }) => query.cardNames);
  await expect.poll(reloaded).toEqual(["SLIM_ORDER_CARD"]);
});

test("below the welcome centre the header turns solid, and a promotion leads to the shop tab", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await expect(page.getByText("1 of 3")).toBeInViewport();
  const iconColor = () =>
    page
      .getByRole("button", { name: "Profile" })
      .first()
      .locator("path")
      .first()
      .evaluate((path) => getComputedStyle(path).fill);
  await expect.poll(iconColor).toBe("rgb(255, 255, 255)");

  const promotion = await scrollTo(page, /Promo card 1 out of 3/);
  await expect.poll(iconColor).not.toBe("rgb(255, 255, 255)");
  await expect(page.getByRole("heading", { name: "Home", exact: true })).toHaveCSS("opacity", "1");
  await promotion.click();
  await expect(page.getByRole("tab", { name: "Shop" })).toHaveAttribute("aria-selected", "true");
});

test("the message about an outage leads to the home that has it", async ({ app, page }) => {
  await app.openAs("otto", { flagSet: "legacy" });
  await page.getByText("See details").first().click();
  await expect(page.getByText("Fiber 1000 · 2280 Sycamore Street")).toBeVisible();
});

test("a dismissed message stays away after a restart", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "legacy" });
  // The request is answered with 404, so the message must stay away even though dismissing it
  // failed at the server.
  await app.haveFaults({ route: "POST */dismiss-card", status: 404 });
  await page.getByRole("button", { name: /^Dismiss: Your technician/ }).click();
  // Reloading before the request has gone out could cut it off.
  await expect.poll(() => app.journal("/dismiss-card")).toHaveLength(1);
  await page.reload();
  await expect(page.getByText("1 of 2", { exact: true })).toBeInViewport();
  await expect(page.getByText(/Your technician comes/)).toHaveCount(0);
});

test("a browser that is never idle still draws the page to its end", async ({ app, page }) => {
  await page.addInitScript(() => {
    // Stands for a browser without idle time: a task with a timeout runs when that is up, and one
    // without never runs. It must be in place before the app's scripts start.
    window.requestIdleCallback = (task, options) =>
      options?.timeout ? setTimeout(task, options.timeout) : 0;
  });
  await app.openAs("jane", { flagSet: "legacy" });
  await expect(await scrollTo(page, /Tips and tricks/)).toBeVisible();
});
