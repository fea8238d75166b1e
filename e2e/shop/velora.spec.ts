import { type App, expect, test } from "../app";

const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

test("fiber takes the place of a canceled Velora home, and back leads to the services", async ({
  app,
  page,
}) => {
  await app.openAs("wes", { flagSet: "new" });
  await page.getByRole("tab", { name: "Services" }).click();
  await press(app, "Get internet again");
  await expect(page.getByRole("heading", { name: "Choose your speed" })).toBeVisible();
  await press(app, "Back");
  await expect(page.getByText("310 Mesa Drive").filter({ visible: true }).first()).toBeVisible();
});

test("home internet after a payment needs an address, and leads a customer without one to the account", async ({
  app,
  page,
}) => {
  await app.openAs("dana");
  await press(app, "Make a payment");
  await page.getByRole("button", { name: /^Swipe to/ }).press("Enter");
  await press(app, /^Add home internet/);
  await expect(page.getByRole("heading", { name: "We don't know your address yet" })).toBeVisible();
  await press(app, "OK");
  await expect(page.getByRole("heading", { name: "Welcome, Dana" })).toBeVisible();
});
