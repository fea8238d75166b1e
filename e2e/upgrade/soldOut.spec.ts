/*
 * Stock changes here while a customer is choosing. Graphite is picked first, then a second tab
 * sells it out, and Continue in the first tab must stop with a message until another color is
 * taken.
 */
import { expect, test } from "../app";

test("a color that sells out before it is ordered is marked, and another one takes its place", async ({
  app,
  page,
  context,
}) => {
  await app.openAs("jane");
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText("Ready for an upgrade").click();
  await page.getByRole("radio", { name: /^Theo,/ }).click();
  await page.getByRole("radio", { name: "Graphite" }).click();
  await page.getByRole("radio", { name: "No thanks" }).first().click();

  // A tab in the same context leaves the customer's page untouched, with Graphite still chosen.
  const sandbox = await context.newPage();
  await sandbox.goto("/sandbox");
  // No model is picked above, so the test relies on the product page opening with the Lumo 12.
  await sandbox.getByLabel("Which").selectOption("Lumo 12, Graphite");
  await sandbox.getByRole("button", { name: "Sell it out" }).click();
  await expect(sandbox.getByText("It has sold out.")).toBeVisible();
  // The tab is closed after its confirmation, so the sale is over before Continue is pressed.
  await sandbox.close();

  await page.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Choose another color or phone.")).toBeVisible();
  await expect(page.getByText("Sold out").first()).toBeVisible();
  await page.getByRole("radio", { name: "Coral" }).click();
  await page.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Protect your phone").filter({ visible: true }).first()).toBeVisible();
});
