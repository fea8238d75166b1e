/*
 * Covers Velora from the shop to the services, and the ways between it, fiber and a home without
 * internet. The long test puts the service into the cart before the order is finished, leaves, and
 * takes it up again from there. Its outcome is looked for on the home page, in the cart, in the
 * services and in the messages. The two short ones start from customers whose accounts decide
 * which page the offer leads to.
 */
import { type App, expect, test } from "../app";

const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

const site = ({ page }: App) => page.frameLocator("iframe").last();
const sees = ({ page }: App, words: string | RegExp) =>
  expect(page.getByText(words).filter({ visible: true }).first()).toBeVisible();

test("Velora is found in the shop, waits in the cart, is ordered, and everything tells of it", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane");
  await page.getByRole("tab", { name: "Shop" }).click();
  await press(app, "Internet plans");
  await press(app, "Check availability");
  await page.getByRole("textbox", { name: "Street address" }).last().fill("15 Maple Creek Road");
  await page.getByRole("textbox", { name: "ZIP code" }).last().fill("78676");
  await press(app, "Check address");
  await press(app, "See plans");
  await press(app, "Let's go");
  await press(app, "Show me");
  // The expression ends with $, so these must be the last words of the text, and they have to be
  // scrolled into view, not merely be in the page.
  await expect(page.getByText(/No annual contract\.$/)).toBeInViewport();
  await expect(page.getByRole("button", { name: "Show the fact sheet in full screen" })).toBeEnabled();
  await press(app, "Let's go");
  await page.getByRole("radio", { name: "No booster" }).click();
  await press(app, "Continue");
  await expect(page.getByRole("heading", { name: "Review your order" })).toBeVisible();

  // Canceling the review must not empty the cart: the next press already counts on "Cart, 1 item".
  await press(app, "Cancel");
  await press(app, "Cart, 1 item");
  await site(app).getByRole("link", { name: "Check out" }).click();
  // The checkout was opened by a link within the site's frame, but from here on the app's own page
  // carries it, so the buttons are looked for outside the frame.
  await press(app, "Add a payment method");
  await press(app, "Credit or debit card");
  // The fields are filled from top to bottom in the order written here. Labels match exactly, so
  // no other field that contains the same words is hit.
  for (const [label, value] of Object.entries({
    "Card number": "4242424242424242",
    "Expiry (MM/YY)": "1239",
    "Security code": "123",
    "Billing ZIP code": "78704",
    Nickname: "My card",
  })) {
    await page.getByLabel(label, { exact: true }).fill(value);
  }
  await press(app, "Save");
  // All three consents are ticked before the order is placed.
  for (const name of [/Consumer Service Agreement/, /AutoPay terms/, /paperless billing disclosure/]) {
    await page.getByRole("checkbox", { name }).click();
  }
  await page.getByRole("button", { name: "Place order" }).dblclick();
  await expect(page.getByRole("heading", { name: "Thank you for your order" })).toBeVisible();
  await press(app, "Done");
  await sees(app, "Order on its way");
  // Any count would make the button's name begin with "Cart, ", so none left means that the cart
  // is empty after the double click.
  await expect(page.getByRole("button", { name: /^Cart, / })).toHaveCount(0);

  // After the reload the order can no longer come from what the page held in memory.
  await page.reload();
  await page.getByRole("tab", { name: "Services" }).click();
  await sees(app, "15 Maple Creek Road");
  await sees(app, /Your gateway arrives on/);
  await press(app, /^Messages/);
  await sees(app, "Thanks for your order");
});

test("fiber takes the place of a canceled Velora home, and back leads to the services", async ({
  app,
  page,
}) => {
  await app.openAs("wes", { flagSet: "new" });
  await page.getByRole("tab", { name: "Services" }).click();
  await press(app, "Get internet again");
  await expect(page.getByRole("heading", { name: "Choose your speed" })).toBeVisible();
  // Back skips the shop, which was never visited, and returns to the services with the canceled
  // home's address.
  await press(app, "Back");
  await expect(page.getByText("310 Mesa Drive").filter({ visible: true }).first()).toBeVisible();
});

test("home internet after a payment needs an address, and leads a customer without one to the account", async ({
  app,
  page,
}) => {
  await app.openAs("dana");
  await press(app, "Make a payment");
  // The slider is worked by the keyboard: Enter stands for the whole swipe.
  await page.getByRole("button", { name: /^Swipe to/ }).press("Enter");
  await press(app, /^Add home internet/);
  // Dana has no address to check, so the offer ends in this message, and OK leads to the page that
  // greets her by name.
  await expect(page.getByRole("heading", { name: "We don't know your address yet" })).toBeVisible();
  await press(app, "OK");
  await expect(page.getByRole("heading", { name: "Welcome, Dana" })).toBeVisible();
});
