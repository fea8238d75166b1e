import { expect, test } from "./app";

test("a visitor searches the website and comes back", async ({ app, page }) => {
  await app.open();
  await page.getByRole("button", { name: "Search" }).click();
  const site = page.frameLocator("iframe").last();
  await expect(site.getByRole("heading", { name: "Search" })).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
  expect(await app.journal("/msapi/login")).toEqual([]);
});
