/*
 * Chooses a phone, goes on to the plans, returns to choose more storage and goes on again. The
 * cart must then hold a single phone, the one chosen last.
 */
import { type App, expect, test } from "../app";

const continueButton = ({ page }: App) =>
  page.getByRole("button", { name: "Continue" }).filter({ visible: true }).last();
const goBack = ({ page }: App) =>
  page.getByRole("button", { name: /back/i }).filter({ visible: true }).last().click();

test("a phone for a new line is one line of the cart, also after a second thought", async ({ app, page }) => {
  await app.openAs("jane");
  await page.getByRole("tab", { name: "Shop" }).click();
  await page.getByText("Phone and devices").click();
  await page.getByText("From $35.10 per month").click();

  // Before its price has loaded no phone can be ordered.
  await expect(page.getByText("today, plus tax")).toBeVisible();
  // Answered only after the price line is visible, since the way on depends on it.
  await page.getByRole("radio", { name: "No thanks" }).click();
  await continueButton(app).click();
  await expect(page.getByText("Choose a plan")).toBeVisible();

  await goBack(app);
  await page.getByRole("radio", { name: /512 GB/ }).click();
  await continueButton(app).click();
  await expect(page.getByText("Choose a plan")).toBeVisible();
  // The plans must reckon with the second choice: $38.10 with 512 GB, $3.00 above the $35.10 the
  // phone starts from.
  await expect(page.getByText("$38.10").filter({ visible: true }).last()).toBeVisible();

  // Three steps back, from the plans past the phone and the list to the shop, whose bar has the
  // cart.
  await goBack(app);
  await goBack(app);
  await goBack(app);
  await page.getByRole("button", { name: "Cart, 1 item" }).click();
  const cart = page.frameLocator("iframe").last();
  await expect(cart.getByText("Harbor, 512 GB")).toBeVisible();
  await expect(cart.getByRole("button", { name: /^Remove/ })).toHaveCount(1);
});
