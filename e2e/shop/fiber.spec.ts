/*
 * Checks that an address given once carries through to the fiber plans, from the home page's offer
 * and from the shop in two flag sets. Each test fills in the same address form, opens the plans
 * and then goes back, to see that the way back leads to where the customer came from.
 */
import { type App, expect, test } from "../app";

/**
 * Earlier screens can stay in the page under the current one, so the last visible match is
 * pressed. Playwright ignores exact when the name is a regular expression.
 */
const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

async function giveAddress({ page }: App, street: string, zip: string) {
  await page.getByRole("textbox", { name: "Street address" }).last().fill(street);
  await page.getByRole("textbox", { name: "ZIP code" }).last().fill(zip);
}

test("the home page's offer asks for the address, and its plans follow", async ({ app, page }) => {
  await app.openAs("nell");
  const offer = page.getByText("Check my address");
  // Centres the offer sideways as well, in case it lies outside the visible part of a row.
  await offer.evaluate((button) => button.scrollIntoView({ inline: "center" }));
  await offer.click();
  await giveAddress(app, "88 Maple Row", "27608");
  await press(app, "Check address");
  await expect(page.getByRole("heading", { name: "Choose your speed" })).toBeVisible();
  await press(app, "Fiber 1000, $80 a month");
  await expect(page.getByText("$80.00")).toBeVisible();
  await press(app, "Back");
  await press(app, "Back");
  await expect(page.getByRole("heading", { name: "Welcome, Nell" })).toBeVisible();
});

for (const [flagSet, way] of [
  ["newest", "Internet plans"],
  ["legacy", "Internet"],
] as const)
  test(`the shop's offer opens the plans of its address without asking again: ${flagSet}`, async ({
    app,
    page,
  }) => {
    await app.openAs("ravi", { flagSet });
    await page.getByRole("tab", { name: "Shop" }).click();
    await press(app, way);
    await press(app, "Check availability");
    await giveAddress(app, "88 Maple Row", "27608");
    await press(app, "Check address");
    await press(app, "See plans");
    await expect(page.getByText("88 Maple Row").filter({ visible: true }).last()).toBeVisible();
    await expect(page.getByText("$65.00")).toBeVisible();
    // One step back must lead to the availability result, not to the address form.
    await press(app, "Back");
    await expect(page.getByText("Fiber is available")).toBeVisible();
  });
