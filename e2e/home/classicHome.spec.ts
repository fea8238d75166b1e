import type { Page } from "@playwright/test";
import { expect, test } from "../app";

/** The page draws its cards as the customer scrolls. */
async function scrollTo(page: Page, name: RegExp) {
  const link = page.getByRole("link", { name });
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(link).toBeVisible({ timeout: 300 });
  }).toPass({ timeout: 20_000 });
  return link;
}

test("closing a page of the shop reloads the order card alone", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await (await scrollTo(page, /Trade in your Lumo 12/)).click();
  await page.frameLocator("iframe").getByRole("button", { name: "Back to the app" }).click();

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
  await promotion.click();
  await expect(page.getByRole("tab", { name: "Shop" })).toHaveAttribute("aria-selected", "true");
});
