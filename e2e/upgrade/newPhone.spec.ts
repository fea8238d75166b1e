/*
 * One long journey with the legacy flags follows an upgrade from the offer on the home page to the
 * delivery. The old phone is traded in, a case is added, and the order is placed on the site in
 * the iframe. Then the clock is moved by three days, and the offer that began it all must be gone.
 */
import { expect, test } from "../app";

const DAY_MS = 24 * 60 * 60 * 1000;

test("a line's old phone pays for a part of its new one, which is ordered and comes", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane", { flagSet: "legacy" });
  const inFront = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
  // Kept in a variable because it is used twice: to start the upgrade, and at the end to see that
  // it is no longer offered.
  const offer = page.getByRole("link", { name: /Theo Upgrade now/ });
  await offer.click();
  await expect(inFront("Which phone do you want to replace?")).toBeVisible();
  await inFront("Theo").click();

  await page.getByRole("radio", { name: /Lumo 11 From/ }).click();
  await page.getByRole("radio", { name: "Silver" }).click();
  await page.getByRole("radio", { name: /Trade in a Lumo 10/ }).click();
  await page.getByRole("button", { name: "Yes, all of it" }).click();
  await expect(page.getByTestId("monthlyPrice_DevicePriceHeader")).toHaveText("$9.67");
  await page.getByText("Clear case").click();
  await page.getByRole("button", { name: "Add my selection" }).click();
  // Two quick clicks reach the button, and the checks below still expect one Lumo 11 with one more
  // item.
  await page.getByRole("button", { name: "Continue" }).dblclick();

  const site = page.frameLocator("iframe").last();
  await expect(site.getByText("Trade-in: Lumo 10")).toBeVisible();
  await site.getByRole("button", { name: "Place order" }).click();
  await expect(site.getByText("Thanks, Jane. Your order is placed.")).toBeVisible();
  await site.getByRole("button", { name: "Back to the app" }).click();
  // The case comes along; the traded phone is no thing to wait for.
  await expect(page.getByRole("button", { name: /^\+1 Order on its way Lumo 11/ })).toBeVisible();

  await app.moveClock(3 * DAY_MS);
  await page.reload();
  await expect(page.getByText("Order delivered").first()).toBeVisible();
  // This holds both for a link that is hidden and for one that is no longer in the document, so it
  // comes after the wait for the delivery.
  await expect(offer).toBeHidden();
});
