/*
 * Closes an order's web page on two kinds of home and expects the order card to show news that
 * arose while that page was open. Moving the sandbox's clock makes the news; the customer does
 * nothing but close the page.
 */
import { expect, test } from "../app";

test("closing an order's web page reloads the classic home's order card and no other", async ({
  app,
  page,
}) => {
  const asked = async () =>
    (await app.journal("skeleton-page/feed/cards")).map(({ query }) => query.cardNames);
  await app.openAs("jane", { flagSet: "legacy" });
  await page.getByRole("button", { name: /Order on its way/ }).click();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "Order status" })).toBeVisible();

  await app.moveClock(4 * 24 * 60 * 60 * 1000);
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByText("Order delivered")).toBeVisible();
  // Keeps the requests whose names were asked for before: of A, B, A the last stays, as its first
  // place 0 lies before its own 2.
  const askedAgain = (await asked()).filter((names, index, all) => all.indexOf(names) < index);
  expect(askedAgain).toEqual(["SLIM_ORDER_CARD"]);
});

test("closing an order's web page reloads the newest home's order card too", async ({ app, page }) => {
  await app.openAs("jane");
  await page.getByRole("button", { name: /Order on its way/ }).click();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "Order status" })).toBeVisible();

  await app.moveClock(4 * 24 * 60 * 60 * 1000);
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByText("Order delivered")).toBeVisible();
});
